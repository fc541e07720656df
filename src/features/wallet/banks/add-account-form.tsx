import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import {
  Card,
  CompactButton,
  ErrorNote,
  FieldLock,
  HStack,
  IconLandmark,
  NoteBlock,
  TextField,
} from '@/design-system';
import { LabelledField } from '@/design-system/form-kit/labelled-field';
import { fillForWhiteText, SP, TYPE, type Accent } from '@/design-system/theme';

import { cleanIban } from './account-draft';
import { BankSelect } from './bank-select';
import { useAccountForm, type AccountFormProps } from './use-account-form';

interface AddAccountFormProps extends AccountFormProps {
  accent: Accent;
  /** A write to the accounts is under way. */
  busy: boolean;
}

/** The card in which a new bank account is typed. */
export function AddAccountForm({ accent, busy, ...props }: AddAccountFormProps) {
  const t = useT();
  const { values, set, bind } = props.draft;
  const { error, submit } = useAccountForm(props);

  return (
    <Card style={styles.card}>
      <Text accessibilityRole="header" style={TYPE.heading}>
        {t('Шинэ данс нэмэх')}
      </Text>
      <FieldLock locked={busy} style={styles.fields}>
        <LabelledField label={t('Банк')}>
          <BankSelect
            value={values.bankName}
            onChange={(bankName) => set({ bankName })}
            accent={accent}
          />
        </LabelledField>
        <LabelledField label={t('Дансны дугаар')}>
          <TextField
            label={t('Дансны дугаар')}
            placeholder={`${t('Жишээ')}: 5012345678`}
            inputMode="numeric"
            {...bind('accountNumber')}
          />
        </LabelledField>
        <LabelledField label={t('IBAN (заавал биш)')}>
          <TextField
            label={t('IBAN (заавал биш)')}
            placeholder="MN12 0005 0012 3456 7890"
            autoCapitalize="characters"
            {...bind('ibanNumber', cleanIban)}
          />
          <Text style={TYPE.eyebrow}>{t('Мэдэхгүй бол хоосон орхиж болно.')}</Text>
        </LabelledField>
        <LabelledField label={t('Данс эзэмшигчийн нэр')}>
          <TextField
            label={t('Данс эзэмшигчийн нэр')}
            placeholder={t('Дансны нэр дээрх ёсоор')}
            {...bind('accountHolderName')}
          />
        </LabelledField>
      </FieldLock>
      <NoteBlock icon={IconLandmark}>
        {t('Дансны дугаар, нэрээ дансныхаа бичигтэй яг таарч байгаа эсэхийг шалгана уу.')}
      </NoteBlock>
      <ErrorNote>{error}</ErrorNote>
      <HStack gap={10}>
        <CompactButton label={t('Болих')} onPress={props.onClose} style={styles.button} />
        <CompactButton
          label={t('Нэмэх')}
          fill={fillForWhiteText(accent.fg)}
          busy={busy}
          busyLabel={t('Хадгалж байна…')}
          onPress={submit}
          style={styles.button}
        />
      </HStack>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14, padding: SP.lg },
  fields: { gap: 14 },
  button: { flex: 1, paddingHorizontal: 6 },
});
