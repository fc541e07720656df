import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';

import { TextField } from '@/design-system';
import { SP } from '@/design-system/theme';
import { schoolStyles as shared } from '@/widgets/school/styles';

type CaptionedFieldProps = Omit<TextInputProps, 'style'> & {
  label: string;
  style?: StyleProp<ViewStyle>;
};

/** A text field under its name. */
export function CaptionedField({ style, ...field }: CaptionedFieldProps) {
  return (
    <View style={[styles.field, style]}>
      <Text style={shared.detail}>{field.label}</Text>
      <TextField {...field} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: SP.xs },
});
