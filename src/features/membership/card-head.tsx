import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { HStack, IconBadge, type IconComponent } from '@/design-system';
import { RADIUS, SP, TYPE, type Accent } from '@/design-system/theme';

interface CardHeadProps {
  icon: IconComponent;
  accent: Accent;
  title: string;
  /** Rendered under the title. */
  children?: ReactNode;
}

/** The header of a status card: a tinted icon and a title. */
export function CardHead({ icon, accent, title, children }: CardHeadProps) {
  return (
    <HStack gap={SP.md}>
      <IconBadge icon={icon} accent={accent} size={44} radius={RADIUS.md} />
      <View style={styles.texts}>
        <Text accessibilityRole="header" style={TYPE.heading}>
          {title}
        </Text>
        {children}
      </View>
    </HStack>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, alignItems: 'flex-start', gap: SP.xs },
});
