import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { HStack, Tap } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';

import type { ServiceTile } from './service-tiles';

const COLUMNS = [0, 1, 2];
const GAP = 10;

interface ServiceGridProps {
  tiles: readonly ServiceTile[];
  /** A short line under a tile's label, by tile id. */
  subtitles?: Readonly<Record<string, string | undefined>>;
}

/** A home's services, three to a row. A short last row keeps the columns of those above. */
export function ServiceGrid({ tiles, subtitles }: ServiceGridProps) {
  const rowCount = Math.ceil(tiles.length / COLUMNS.length);

  return (
    <View style={styles.grid}>
      {Array.from({ length: rowCount }, (_, row) => (
        <HStack key={row} gap={GAP} align="stretch">
          {COLUMNS.map((column) => {
            const tile = tiles[row * COLUMNS.length + column];
            return (
              <View key={column} style={styles.cell}>
                {tile ? <Tile tile={tile} subtitle={subtitles?.[tile.id]} /> : null}
              </View>
            );
          })}
        </HStack>
      ))}
    </View>
  );
}

const Tile = memo(function Tile({ tile, subtitle }: { tile: ServiceTile; subtitle?: string }) {
  const t = useT();
  const { go } = useNav();
  const label = t(tile.label);

  return (
    <Tap
      aria-label={subtitle ? `${label}, ${subtitle}` : label}
      testID={`home-tile-${tile.id}`}
      onPress={() => go(tile.href)}
      style={styles.tile}
      pressedStyle={styles.pressed}
    >
      <tile.sticker size={48} />
      <View style={styles.texts}>
        <Text numberOfLines={3} style={styles.label}>
          {label}
        </Text>
        {subtitle ? (
          <Text numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </Text>
        ) : null}
      </View>
    </Tap>
  );
});

const styles = StyleSheet.create({
  grid: { gap: GAP, paddingHorizontal: SP.xl },
  cell: { flex: 1 },
  tile: {
    flexGrow: 1,
    minHeight: 114,
    alignItems: 'center',
    gap: 6,
    paddingTop: 14,
    paddingBottom: 10,
    paddingHorizontal: 4,
    borderRadius: RADIUS.lg,
    borderWidth: 0.5,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
  pressed: { opacity: 0.8, transform: [{ scale: 0.97 }] },
  texts: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
  label: { ...TYPE.tag, lineHeight: 15, textAlign: 'center' },
  subtitle: { ...TYPE.tagXs, color: TOKENS.amber },
});
