import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { ScrollArea } from '@/design-system/display/layout';

import { BottomSheet } from './bottom-sheet';
import { OptionRow } from './picker-sheet';

interface OptionSheetProps<Id> {
  visible: boolean;
  /** The accessible name; it is not rendered. */
  label: string;
  options: readonly { id: Id; label: string; leading?: ReactNode }[];
  value: Id | undefined;
  accent: string;
  onChange: (id: Id) => void;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A bare sheet of options, without a title or a done button: a choice closes it. */
export function OptionSheet<Id extends string>({
  options,
  value,
  accent,
  onChange,
  contentStyle,
  ...sheet
}: OptionSheetProps<Id>) {
  function choose(id: Id) {
    onChange(id);
    sheet.onClose();
  }

  return (
    <BottomSheet {...sheet} animation="fade" maxHeight="60%">
      <ScrollArea contentContainerStyle={contentStyle}>
        {options.map(({ id, label, leading }) => (
          <OptionRow
            key={id}
            label={label}
            leading={leading}
            selected={id === value}
            accent={accent}
            onPress={() => choose(id)}
          />
        ))}
      </ScrollArea>
    </BottomSheet>
  );
}
