/*
 * Shows how many choices are active on a button, and opens a sheet in which they can be changed or
 * cleared. The filter itself belongs to the parent: it comes in as the value, and each press sends
 * a complete new filter back through the change callback. Only whether the sheet is open is kept
 * here, so closing it neither applies nor undoes anything.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { IconChevronDown, OptionRow, PickerSheet, SheetButton, Tap } from '@/design-system';
import { CTR_ACCENT, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import type { Material } from '@/domain/materials/records';
import type { PickupOrder } from '@/domain/orders/records';

import { filterSections } from './filter-sections';
import { activeFilterCount, NO_FILTER, type OrderFilter } from './order-filter';

interface OrderFilterProps {
  value: OrderFilter;
  onChange: (filter: OrderFilter) => void;
  /** The screen's whole list, over which the options are counted. */
  orders: readonly PickupOrder[];
  materials: readonly Material[];
}

/** The filter button of an order list, with its sheet. Choices apply while the sheet is open. */
export function CtrOrderFilterButton(props: OrderFilterProps) {
  const t = useT();
  const [open, setOpen] = useState(false);
  const title = t('Шүүлтүүр');
  // A filter with kind "haul" and district "HUD" counts as 2, and the button shows that number
  // after its title; at 0 the title stands alone and the sheet has no clear button.
  const count = activeFilterCount(props.value);
  const active = count > 0;

  // Clearing sends the empty filter but leaves the sheet open, so the user sees the options fall
  // back to "all" and can choose again.
  return (
    <>
      <Tap
        aria-label={title}
        aria-expanded={open}
        onPress={() => setOpen(true)}
        style={[styles.button, active && styles.activeButton]}
      >
        <Text style={[TYPE.strong, active && styles.activeLabel]}>
          {active ? `${title} ${count}` : title}
        </Text>
        <IconChevronDown size={16} color={active ? CTR_ACCENT.fg : TOKENS.inkMuted} />
      </Tap>
      <PickerSheet
        visible={open}
        onClose={() => setOpen(false)}
        title={title}
        accent={CTR_ACCENT.fg}
        maxHeight="80%"
        action={
          active ? (
            <SheetButton
              label={t('Цэвэрлэх')}
              color={TOKENS.inkMuted}
              onPress={() => props.onChange(NO_FILTER)}
            />
          ) : null
        }
      >
        <FilterSections {...props} />
      </PickerSheet>
    </>
  );
}

/** A component of its own, so that nothing is counted while the sheet is closed. */
function FilterSections({ value, onChange, orders, materials }: OrderFilterProps) {
  const t = useT();

  // Every option already holds the whole filter that results from it, so a press passes that on
  // without merging. The untranslated titles serve as keys, which keeps them the same when the
  // language changes.
  return filterSections(value, orders, materials).map(({ title, options }) => (
    <View key={title} accessibilityRole="radiogroup" aria-label={t(title)}>
      <Text style={styles.sectionTitle}>{t(title)}</Text>
      {options.map(({ id, label, selected, result, count }) => (
        <OptionRow
          key={id}
          radio
          label={t(label)}
          count={count}
          selected={selected}
          accent={CTR_ACCENT.fg}
          onPress={() => onChange(result)}
        />
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  activeButton: { borderColor: CTR_ACCENT.fg },
  activeLabel: { color: CTR_ACCENT.fg },
  sectionTitle: {
    ...TYPE.tag,
    color: TOKENS.inkMuted,
    paddingTop: SP.md,
    paddingHorizontal: SP.md,
    paddingBottom: SP.xs,
  },
});
