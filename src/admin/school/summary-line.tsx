import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TEXT } from '@/admin/kit';
import { HStack } from '@/design-system';
import { schoolStyles } from '@/widgets/school/styles';

interface SummaryLineProps {
  art?: ReactNode;
  title: string;
  titleLines?: number;
  /** The lines under the title. Absent ones are left out. */
  details: (string | null | undefined)[];
  /** Buttons, pills or fields, at the right end. */
  children?: ReactNode;
}

/** A name above its details, with what can be done about it beside them. */
export function SummaryLine({ art, title, titleLines, details, children }: SummaryLineProps) {
  return (
    <HStack gap={10}>
      {art}
      <View style={schoolStyles.column}>
        <Text numberOfLines={titleLines} style={TEXT.rowTitle}>
          {title}
        </Text>
        {details.filter(Boolean).map((detail, index) => (
          <Text key={index} style={TEXT.meta}>
            {detail}
          </Text>
        ))}
      </View>
      <HStack gap={6} style={styles.end}>
        {children}
      </HStack>
    </HStack>
  );
}

const styles = StyleSheet.create({
  end: { flexShrink: 0 },
});
