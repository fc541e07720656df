import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

interface BarTitlesProps {
  title: string;
  subtitle?: string;
  titleStyle: StyleProp<TextStyle>;
  subtitleStyle: StyleProp<TextStyle>;
}

/** An app bar's title over its subtitle, one line each. It takes the bar's free width. */
export function BarTitles({ title, subtitle, titleStyle, subtitleStyle }: BarTitlesProps) {
  return (
    <View style={styles.titles}>
      <Text accessibilityRole="header" numberOfLines={1} style={titleStyle}>
        {title}
      </Text>
      {subtitle ? (
        <Text numberOfLines={1} style={subtitleStyle}>
          {subtitle}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  titles: { flex: 1, minWidth: 0 },
});
