import { useMemo, type ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type TextProps, type TextStyle } from 'react-native';

import { boldRuns } from './bold-markup';

/** A text with its **bold** spans made bold, to be placed inside a `Text`. */
export function richParts(text: string, boldStyle?: StyleProp<TextStyle>): ReactNode {
  if (!text.includes('**')) return text;

  return boldRuns(text).map((run, index) =>
    run.bold ? (
      <Text key={index} style={[styles.bold, boldStyle]}>
        {run.text}
      </Text>
    ) : (
      run.text
    ),
  );
}

interface RichTextProps extends TextProps {
  children: string;
  boldStyle?: StyleProp<TextStyle>;
}

/** A `Text` that shows **bold** spans bold. */
export function RichText({ children, boldStyle, ...props }: RichTextProps) {
  const parts = useMemo(() => richParts(children, boldStyle), [children, boldStyle]);
  return <Text {...props}>{parts}</Text>;
}

const styles = StyleSheet.create({
  bold: { fontWeight: '600' },
});
