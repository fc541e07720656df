import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { IconChevronDown, Tap } from '@/design-system';
import { font, TOKENS } from '@/design-system/theme';

import { pickerStyles } from './picker-styles';

interface PickerTriggerProps {
  chosen: { art?: ReactNode; title: string; detail: string } | undefined;
  placeholder: string;
  expanded: boolean;
  onPress: () => void;
}

/** The field that shows a picker's choice and opens its options. */
export function PickerTrigger({ chosen, placeholder, expanded, onPress }: PickerTriggerProps) {
  return (
    <Tap
      aria-expanded={expanded}
      onPress={onPress}
      pressedOpacity={0.7}
      style={[pickerStyles.box, pickerStyles.row, styles.trigger]}
    >
      {chosen?.art}
      {chosen ? (
        <View style={pickerStyles.fill}>
          <Text numberOfLines={1} style={pickerStyles.title}>
            {chosen.title}
          </Text>
          <Text style={[pickerStyles.detail, styles.detail]}>{chosen.detail}</Text>
        </View>
      ) : (
        <Text style={[pickerStyles.fill, styles.placeholder]}>{placeholder}</Text>
      )}
      <IconChevronDown size={18} color={TOKENS.inkSubtle} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  trigger: { paddingVertical: 8 },
  detail: { marginTop: 1 },
  placeholder: font(15, '400', TOKENS.inkSubtle),
});
