import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TEXT } from '@/admin/kit';
import { HStack, IconBadge, type IconComponent } from '@/design-system';
import { RADIUS } from '@/design-system/theme';

interface IntroCardHeadProps {
  icon: IconComponent;
  title: string;
  text: string;
  /** A pill, at the far end. */
  children?: ReactNode;
}

export function IntroCardHead({ icon, title, text, children }: IntroCardHeadProps) {
  return (
    <HStack gap={10}>
      <IconBadge icon={icon} size={34} radius={RADIUS.sm} />
      <View style={styles.texts}>
        <Text accessibilityRole="header" style={TEXT.heading}>
          {title}
        </Text>
        <Text style={TEXT.meta}>{text}</Text>
      </View>
      {children}
    </HStack>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2 },
});
