import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { lookup } from '@/core/lookup';
import { BankMark, IconChevronDown, OptionSheet, Tap } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import { BANK_LABELS, BANK_OPTIONS } from '@/domain/platform/banks';

const OPTIONS = BANK_OPTIONS.map(({ id, label }) => ({
  id,
  label,
  leading: <BankMark bank={id} size={26} />,
}));

interface BankSelectProps {
  /** A bank's id. */
  value: string;
  onChange: (bank: string) => void;
  accent: Accent;
}

/** A field that shows the chosen bank and opens a sheet of all of them. */
export function BankSelect({ value, onChange, accent }: BankSelectProps) {
  const t = useT();
  const [open, setOpen] = useState(false);
  const chosen = lookup(BANK_LABELS, value) ?? '';

  return (
    <>
      <Tap
        aria-label={`${t('Банк')}: ${chosen}`}
        aria-expanded={open}
        onPress={() => setOpen(true)}
        style={styles.field}
      >
        <BankMark bank={value} size={26} />
        <Text numberOfLines={1} style={styles.chosen}>
          {chosen}
        </Text>
        <IconChevronDown size={16} color={TOKENS.inkSubtle} />
      </Tap>
      <OptionSheet
        visible={open}
        label={t('Банк')}
        options={OPTIONS}
        value={value}
        accent={accent.fg}
        onChange={onChange}
        onClose={() => setOpen(false)}
        contentStyle={styles.options}
      />
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: SP.md,
    borderRadius: RADIUS.md,
    borderWidth: 0.5,
    borderColor: TOKENS.hairlineStrong,
  },
  chosen: { ...TYPE.medium, flex: 1 },
  options: { padding: SP.sm },
});
