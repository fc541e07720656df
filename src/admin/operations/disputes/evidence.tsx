import { StyleSheet, Text, View } from 'react-native';

import { SignedPhoto, TEXT } from '@/admin/kit';
import { HStack, IconImage } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

interface EvidenceGroupProps {
  caption: string;
  /** Storage keys. */
  paths: readonly string[];
  labelAt: (position: number) => string;
  emptyText: string;
}

/** One party's photos, sharing a row. */
export function EvidenceGroup({ caption, paths, labelAt, emptyText }: EvidenceGroupProps) {
  return (
    <View role="group" aria-label={caption} style={styles.group}>
      <Text style={TEXT.labelStrong}>{caption}</Text>
      {paths.length === 0 ? (
        <Text style={TEXT.hint}>{emptyText}</Text>
      ) : (
        <HStack gap={SP.sm} align="flex-start">
          {paths.map((path, position) => (
            <Evidence key={position} path={path} label={labelAt(position)} />
          ))}
        </HStack>
      )}
    </View>
  );
}

function Evidence({ path, label }: { path: string; label: string }) {
  return (
    <View style={styles.tile}>
      <SignedPhoto
        photoKey={path}
        label={label}
        placeholder={<IconImage size={22} color={TOKENS.inkSubtle} />}
        style={styles.photo}
      />
      <Text style={TEXT.meta}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: 6 },
  tile: { flex: 1, gap: SP.xs },
  photo: { width: '100%', height: 130 },
});
