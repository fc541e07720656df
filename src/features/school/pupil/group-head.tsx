import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { HStack } from '@/design-system';
import { SP } from '@/design-system/theme';
import { schoolStyles } from '@/widgets/school/styles';

interface GroupHeadProps {
  title: string;
  hint?: string;
  /** Rendered at the right of the title. */
  action?: ReactNode;
}

export function GroupHead({ title, hint, action }: GroupHeadProps) {
  return (
    <View style={styles.head}>
      <HStack gap={SP.sm}>
        <Text accessibilityRole="header" style={[schoolStyles.title, schoolStyles.fill]}>
          {title}
        </Text>
        {action}
      </HStack>
      {hint ? <Text style={schoolStyles.detail}>{hint}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: SP.xs, marginTop: SP.xs },
});
