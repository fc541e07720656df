import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { toggled } from '@/core/toggled';
import { Tap } from '@/design-system/controls/tap';
import { Dot } from '@/design-system/display/dot';
import { IconChevronDown } from '@/design-system/icons';
import { RADIUS, TOKENS, TYPE } from '@/design-system/theme/tokens';

import { OptionRow, PickerSheet } from './picker-sheet';

export interface SelectOption<Id extends string = string> {
  id: Id;
  label: string;
  leading?: ReactNode;
  /** The colour of a dot, rendered before the label when there is no `leading`. */
  dot?: string;
}

type Choice<Id> =
  | { multiple?: false; value: Id | '' | null | undefined; onChange: (id: Id | null) => void }
  | { multiple: true; value: readonly Id[]; onChange: (ids: Id[]) => void };

type SelectFieldProps<Id extends string> = Choice<Id> & {
  options: readonly SelectOption<Id>[];
  /** The sheet's title. */
  title: string;
  emptyLabel: string;
  /** Adds a first row that clears the choice. */
  clearLabel?: string;
  /** Follows the count when several are chosen. */
  countNoun?: string;
  accent?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

function chosenIds<Id extends string>(choice: Choice<Id>): readonly Id[] {
  if (choice.multiple) return choice.value;
  return choice.value ? [choice.value] : [];
}

function fieldText<Id extends string>(chosen: readonly Id[], field: SelectFieldProps<Id>) {
  if (chosen.length > 1) return [chosen.length, field.countNoun].filter(Boolean).join(' ');
  return field.options.find(({ id }) => id === chosen[0])?.label ?? field.emptyLabel;
}

/** A field that shows the current choice and opens a sheet of options: one, or `multiple`. */
export function SelectField<Id extends string>(props: SelectFieldProps<Id>) {
  const { options, title, clearLabel, accent = TOKENS.brand, disabled, style } = props;
  const [open, setOpen] = useState(false);
  const chosen = chosenIds(props);
  const made = chosen.length > 0;
  const text = fieldText(chosen, props);

  /** `null` clears the choice. */
  const choose = (id: Id | null) => {
    if (!props.multiple) {
      props.onChange(id);
      setOpen(false);
    } else if (id === null) {
      props.onChange([]);
    } else {
      props.onChange(toggled(chosen, id));
    }
  };

  return (
    <>
      <Tap
        aria-label={text === title ? title : `${title}: ${text}`}
        aria-expanded={open}
        disabled={disabled}
        onPress={() => setOpen(true)}
        style={[styles.field, made && { borderColor: accent }, disabled && styles.disabled, style]}
      >
        <Text numberOfLines={1} style={[styles.text, made && { color: accent }]}>
          {text}
        </Text>
        <IconChevronDown size={14} color={made ? accent : TOKENS.inkSubtle} />
      </Tap>
      <PickerSheet visible={open} title={title} accent={accent} onClose={() => setOpen(false)}>
        {clearLabel ? (
          <OptionRow
            label={clearLabel}
            selected={!made}
            accent={accent}
            onPress={() => choose(null)}
          />
        ) : null}
        {options.map(({ id, label, leading, dot }) => (
          <OptionRow
            key={id}
            label={label}
            leading={leading ?? (dot ? <Dot size={10} color={dot} /> : null)}
            selected={chosen.includes(id)}
            accent={accent}
            onPress={() => choose(id)}
          />
        ))}
      </PickerSheet>
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: RADIUS.md,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  text: { ...TYPE.heading, flexGrow: 1, flexShrink: 1, letterSpacing: -0.2 },
  disabled: { opacity: 0.5 },
});
