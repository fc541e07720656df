import type { ReactNode } from 'react';
import { StyleSheet, Text, type DimensionValue } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Tap } from '@/design-system/controls/tap';
import { HStack, ScrollArea } from '@/design-system/display/layout';
import { IconCheck } from '@/design-system/icons';
import { font, RADIUS, TOKENS, TYPE } from '@/design-system/theme/tokens';

import { BottomSheet } from './bottom-sheet';
import type { ModalLayerProps } from './modal-layer';

interface PickerSheetProps extends Pick<ModalLayerProps, 'children' | 'onClose' | 'visible'> {
  title: string;
  accent: string;
  /** Rendered before the done button. */
  action?: ReactNode;
  maxHeight?: DimensionValue;
}

/** A bottom sheet of choices that scroll under a title and a done button. */
export function PickerSheet({
  title,
  accent,
  action,
  maxHeight = '72%',
  children,
  ...sheet
}: PickerSheetProps) {
  const t = useT();

  return (
    <BottomSheet
      {...sheet}
      grip
      label={title}
      animation="fade"
      radius={24}
      maxHeight={maxHeight}
      style={styles.sheet}
    >
      <HStack gap={12} style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {action}
        <SheetButton label={t('Болсон')} color={accent} onPress={sheet.onClose} />
      </HStack>
      <ScrollArea>{children}</ScrollArea>
    </BottomSheet>
  );
}

interface SheetButtonProps {
  label: string;
  color: string;
  onPress: () => void;
}

/** A small outlined button in the head of a `PickerSheet`. */
export function SheetButton({ label, color, onPress }: SheetButtonProps) {
  return (
    <Tap
      hitSlop={8}
      onPress={() => onPress()}
      pressedStyle={styles.pressed}
      style={[styles.headButton, { borderColor: color }]}
    >
      <Text style={[TYPE.strong, { color }]}>{label}</Text>
    </Tap>
  );
}

interface OptionRowProps {
  label: string;
  selected: boolean;
  accent: string;
  leading?: ReactNode;
  /** Makes it a filter's option: it shows how many things it keeps, in the accent once chosen. */
  count?: number;
  /** Announced as a radio button: the choice stays on screen instead of closing the sheet. */
  radio?: boolean;
  onPress: () => void;
}

/** One choice in a sheet: bold and ticked when it is made. */
export function OptionRow(props: OptionRowProps) {
  const { label, selected, accent, leading, count, radio, onPress } = props;
  const counted = count !== undefined;

  return (
    <Tap
      aria-label={counted ? `${label}, ${count}` : label}
      {...(radio
        ? { accessibilityRole: 'radio', 'aria-checked': selected }
        : { 'aria-selected': selected })}
      onPress={() => onPress()}
      pressedStyle={styles.pressed}
      style={styles.option}
    >
      {leading}
      <Text
        style={[
          styles.label,
          selected && styles.selected,
          selected && counted && { color: accent },
        ]}
      >
        {label}
      </Text>
      {selected ? <IconCheck size={19} color={accent} /> : null}
      {counted ? <Text style={styles.count}>{count}</Text> : null}
    </Tap>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 16, paddingBottom: 24 },
  head: { marginBottom: 4, paddingVertical: 12, paddingHorizontal: 4 },
  title: { ...TYPE.titleXs, flex: 1 },
  headButton: {
    minHeight: 38,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: RADIUS.pill,
    borderWidth: 1,
  },
  pressed: { backgroundColor: TOKENS.chipBg },
  option: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: RADIUS.md,
  },
  label: font(15.5, '400', TOKENS.ink, { flex: 1, letterSpacing: -0.2 }),
  selected: { fontWeight: '600' },
  count: { ...TYPE.mutedLg, fontVariant: ['tabular-nums'] },
});
