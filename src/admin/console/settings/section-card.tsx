import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ACard, TEXT } from '@/admin/kit';
import { IconBadge, IconChevronDown, Tap, type IconComponent } from '@/design-system';
import { SP, TOKENS, TONES, type Tone } from '@/design-system/theme';

export interface Collapsible {
  open: boolean;
  onToggle: () => void;
}

interface SectionCardProps extends Collapsible {
  icon: IconComponent;
  accent: Tone;
  title: string;
  sub: string;
  children: ReactNode;
}

/** A card whose header opens and closes its rows. */
export function SectionCard({
  icon,
  accent,
  title,
  sub,
  open,
  onToggle,
  children,
}: SectionCardProps) {
  return (
    <ACard pad={0} role="group" aria-label={title}>
      <Tap aria-expanded={open} onPress={onToggle} style={styles.header}>
        <IconBadge icon={icon} accent={TONES[accent]} size={34} iconSize={17} radius={10} />
        <View style={styles.titles}>
          <Text style={TEXT.heading}>{title}</Text>
          <Text numberOfLines={1} style={TEXT.meta}>
            {sub}
          </Text>
        </View>
        <View style={open ? styles.turned : undefined}>
          <IconChevronDown size={18} color={TOKENS.inkMuted} />
        </View>
      </Tap>
      {open ? <View style={styles.body}>{children}</View> : null}
    </ACard>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: SP.md, padding: 14 },
  titles: { flex: 1, gap: 2 },
  turned: { transform: [{ rotate: '180deg' }] },
  body: { gap: SP.lg, padding: 14, borderTopWidth: 0.5, borderTopColor: TOKENS.hairline },
});
