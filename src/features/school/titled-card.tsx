import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { Card } from '@/design-system';
import { schoolStyles } from '@/widgets/school/styles';

interface TitledCardProps {
  title: string;
  /** A few words of guidance under the title. */
  text?: string;
  children?: ReactNode;
}

export function TitledCard({ title, text, children }: TitledCardProps) {
  return (
    <Card style={schoolStyles.stack}>
      <Text accessibilityRole="header" style={schoolStyles.title}>
        {title}
      </Text>
      {text ? <Text style={schoolStyles.text}>{text}</Text> : null}
      {children}
    </Card>
  );
}
