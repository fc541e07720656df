import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { BankMark, HStack, IconButton, IconCheck, IconStar, IconX } from '@/design-system';
import { SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import { bankLabel } from '@/domain/platform/banks';
import type { BankAccount } from '@/domain/wallet/records';

interface AccountRowProps {
  account: BankAccount;
  accent: Accent;
  disabled: boolean;
  onMakePrimary: () => void;
  onRemove: () => void;
}

/** A bank account, with all but the end of its number hidden. */
export function AccountRow({
  account,
  accent,
  disabled,
  onMakePrimary,
  onRemove,
}: AccountRowProps) {
  const t = useT();
  const { bankName, accountNumber, accountHolderName, isPrimary } = account;
  const bank = bankLabel(bankName);
  const ending = accountNumber.slice(-4);
  // No `hitSlop`, so that a press beside the tick cannot land on the cross.
  const button = { disabled, hitSlop: 0, iconSize: 16, background: TOKENS.bg };

  return (
    <HStack testID="bank-account" style={styles.row}>
      <BankMark bank={bankName} size={28} />
      <View style={styles.texts}>
        <HStack wrap style={styles.heading}>
          <Text style={styles.bank}>{bank}</Text>
          {isPrimary ? (
            <HStack gap={3}>
              <IconStar size={12} color={accent.fg} />
              <Text style={[TYPE.tagSm, { color: accent.fg }]}>{t('Үндсэн')}</Text>
            </HStack>
          ) : null}
        </HStack>
        <Text style={TYPE.caption}>{`•••• ${ending} · ${accountHolderName}`}</Text>
      </View>
      <HStack gap={SP.sm}>
        {isPrimary ? null : (
          <IconButton
            {...button}
            icon={IconCheck}
            color={accent.fg}
            label={`${t('Үндсэн данс болгох')}: ${bank} ${ending}`}
            onPress={onMakePrimary}
          />
        )}
        <IconButton
          {...button}
          icon={IconX}
          label={`${t('Устгах')}: ${bank} ${ending}`}
          onPress={onRemove}
        />
      </HStack>
    </HStack>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 14, paddingRight: SP.md },
  texts: { flex: 1, gap: 2, paddingRight: SP.sm },
  heading: { columnGap: SP.sm },
  bank: { ...TYPE.mediumLg, flexShrink: 1 },
});
