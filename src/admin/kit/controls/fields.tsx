import { createContext, use, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { TextField } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

import { TEXT } from '../text';

/** Lets an input take its accessible name from the field around it. */
const FieldLabelContext = createContext<string | undefined>(undefined);

interface FieldProps {
  label: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A row of a form whose container sets the spacing. */
export function AdminField({ label, hint, children, style }: FieldProps & { hint?: string }) {
  return (
    <View style={[styles.field, style]}>
      <Text style={TEXT.label}>{label}</Text>
      <FieldLabelContext value={label}>{children}</FieldLabelContext>
      {hint ? <Text style={TEXT.hint}>{hint}</Text> : null}
    </View>
  );
}

/** A block of a dialog's form, which brings its own gap below. */
export function Field({ label, children, style }: FieldProps) {
  return (
    <View style={[styles.field, styles.spaced, style]}>
      <Text style={TEXT.labelStrong}>{label}</Text>
      <FieldLabelContext value={label}>{children}</FieldLabelContext>
    </View>
  );
}

/** The console's text input. Its accessible name is `label`, its field's, or its placeholder. */
export function AdminInput({ label, style, ...input }: ComponentProps<typeof TextField>) {
  const fieldLabel = use(FieldLabelContext);

  return (
    <TextField
      {...input}
      label={label ?? fieldLabel}
      style={[styles.input, input.multiline && styles.area, style]}
    />
  );
}

const styles = StyleSheet.create({
  field: { gap: 5 },
  spaced: { marginBottom: SP.md },
  input: { minHeight: 44, backgroundColor: TOKENS.bg },
  area: { minHeight: 88 },
});
