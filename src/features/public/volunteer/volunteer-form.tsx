import { StyleSheet, Text } from 'react-native';

import { dotted } from '@/core/format/join';
import { cleanPhoneInput } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import {
  Card,
  ErrorNote,
  HStack,
  IconMail,
  IconPhone,
  IconUser,
  PrimaryButton,
  SelectField,
  TextField,
  type IconComponent,
} from '@/design-system';
import type { TextFieldProps } from '@/design-system/controls/text-field';
import { LabelledField } from '@/design-system/form-kit/labelled-field';
import { SP, TOKENS, useRoleAccent } from '@/design-system/theme';
import { VOLUNTEER_INTERESTS, VOLUNTEER_MAX_LENGTH } from '@/domain/volunteers/application';
import { textStyles } from '@/features/public/text-styles';

import { useVolunteerForm, type Applied } from './use-volunteer-form';

/** The application's card: a name and a phone number, and three optional answers. */
export function VolunteerForm({ onApplied }: { onApplied: (applied: Applied) => void }) {
  const t = useT();
  const accent = useRoleAccent().fg;
  const { values, set, bind, complete, sending } = useVolunteerForm(onApplied);
  const optional = (label: string) => dotted(label, t('заавал биш'));

  return (
    <Card style={styles.card}>
      <LineField
        icon={IconUser}
        label={t('Нэр')}
        placeholder={t('Таны бүтэн нэр')}
        maxLength={VOLUNTEER_MAX_LENGTH.name}
        {...bind('name')}
      />
      <LineField
        icon={IconPhone}
        label={t('Утасны дугаар')}
        placeholder="99XX XXXX"
        keyboardType="number-pad"
        {...bind('phone', cleanPhoneInput)}
      />
      <LineField
        icon={IconMail}
        label={optional(t('И-мэйл'))}
        hint={t('Бичвэл хүсэлтээ хүлээн авсан баталгааг и-мэйлээр явуулна.')}
        placeholder="name@example.com"
        keyboardType="email-address"
        autoCapitalize="none"
        maxLength={VOLUNTEER_MAX_LENGTH.email}
        {...bind('email')}
      />
      <SelectField
        title={t('Сонирхож буй чиглэл')}
        emptyLabel={t('Чиглэлээ сонгоно уу')}
        clearLabel={t('Сонгоогүй')}
        options={VOLUNTEER_INTERESTS.map((id) => ({ id, label: t(id) }))}
        value={values.interest}
        onChange={(interest) => set({ interest: interest ?? '' })}
        accent={accent}
      />
      <LabelledField label={optional(t('Нэмэлт мессеж'))}>
        <TextField
          multiline
          label={optional(t('Нэмэлт мессеж'))}
          placeholder={t('Та юугаар хувь нэмрээ оруулахыг хүсэж байна вэ?')}
          maxLength={VOLUNTEER_MAX_LENGTH.message}
          {...bind('message')}
          style={styles.message}
        />
      </LabelledField>
      <ErrorNote>{sending.error}</ErrorNote>
      <PrimaryButton
        accent={accent}
        busy={sending.busy}
        busyLabel={t('Илгээж байна…')}
        disabled={!complete}
        onPress={sending.run}
      >
        {t('Хүсэлт илгээх')}
      </PrimaryButton>
      {complete || sending.busy ? null : (
        <Text style={[textStyles.small, styles.missing]}>
          {t('Нэр, 8 оронтой утасны дугаараа оруулна уу.')}
        </Text>
      )}
    </Card>
  );
}

interface LineFieldProps extends TextFieldProps {
  icon: IconComponent;
  label: string;
  hint?: string;
}

function LineField({ icon: Glyph, hint, ...input }: LineFieldProps) {
  return (
    <LabelledField label={input.label}>
      <HStack gap={SP.sm}>
        <Glyph size={18} color={TOKENS.inkSubtle} />
        <TextField {...input} style={styles.line} />
      </HStack>
      {hint ? <Text style={textStyles.small}>{hint}</Text> : null}
    </LabelledField>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14 },
  line: { flex: 1, minWidth: 0 },
  message: { minHeight: 110 },
  missing: { textAlign: 'center' },
});
