import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import {
  HStack,
  IconBadge,
  IconRecycle,
  IconTruck,
  Tap,
  type IconComponent,
} from '@/design-system';
import {
  EARN_ACCENT,
  fillForWhiteText,
  RADIUS,
  SP,
  SPEND_ACCENT,
  TOKENS,
  TYPE,
  type Accent,
} from '@/design-system/theme';

/** The two ways to start an order: selling recyclables, and paying for a haul. */
export function StartTiles() {
  const t = useT();
  const { go } = useNav();

  return (
    <HStack gap={10} align="stretch">
      <ActionTile
        icon={IconRecycle}
        title={t('Дахивар тушаах')}
        subtitle={t('Тушаагаад орлогоо аваарай')}
        badge={t('Орлого')}
        accent={EARN_ACCENT}
        onPress={() => go('/org/create')}
      />
      <ActionTile
        icon={IconTruck}
        title={t('Хог ачуулах')}
        subtitle={t('Хогоо төлбөртэй ачуулна')}
        badge={t('Төлбөртэй')}
        accent={SPEND_ACCENT}
        onPress={() => go('/org/haul')}
      />
    </HStack>
  );
}

interface ActionTileProps {
  icon: IconComponent;
  title: string;
  subtitle: string;
  badge: string;
  accent: Accent;
  onPress: () => void;
}

function ActionTile({ icon, title, subtitle, badge, accent, onPress }: ActionTileProps) {
  const fill = fillForWhiteText(accent.fg);

  return (
    <Tap
      aria-label={[title, subtitle, badge].join('. ')}
      onPress={onPress}
      style={[styles.tile, { backgroundColor: accent.soft }]}
    >
      <HStack gap={6} align="flex-start" justify="space-between">
        <IconBadge icon={icon} color={TOKENS.onBrand} background={fill} radius={RADIUS.md} />
        <Text numberOfLines={1} style={[styles.badge, { color: fill }]}>
          {badge}
        </Text>
      </HStack>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.subtitle}>{subtitle}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    padding: SP.md,
    borderRadius: RADIUS.lg,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: TOKENS.hairline,
  },
  badge: {
    ...TYPE.tagXs,
    flexShrink: 1,
    overflow: 'hidden',
    paddingVertical: 3,
    paddingHorizontal: SP.sm,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.card,
  },
  title: { ...TYPE.headingSm, marginTop: 10, letterSpacing: -0.2 },
  subtitle: { ...TYPE.mutedXs, marginTop: 2, lineHeight: 16 },
});
