import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ACard, AdminBtn, AdminInput, ButtonRow, TEXT, SaveBtn } from '@/admin/kit';
import { onForeground } from '@/core/device/foreground';
import { cleanPhoneInput, phoneToForm } from '@/core/format/phone';
import type { UserProfile } from '@/core/identity/account';
import { useT } from '@/core/language/use-t';
import {
  HStack,
  IconMail,
  IconPhone,
  IconUser,
  InlineNote,
  PhoneRow,
  type IconComponent,
} from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';
import { MAX_NAME_LENGTH } from '@/domain/account/display-name';
import { checkSession } from '@/domain/credentials/change-password';
import { ContactOtpModal } from '@/widgets/profile/contact-otp-modal';

import { EmailChange } from './email-change';
import { useDetailsForm } from './use-details-form';

/** Name, e-mail and phone. The e-mail has a form of its own, which may be open beside the other. */
export function DetailsCard({ account }: { account: UserProfile }) {
  const t = useT();
  const form = useDetailsForm(account);
  const [changingEmail, setChangingEmail] = useState(false);
  const { editing, errors, bind } = form;
  // The link to a new address is followed in another app, and ends this session.
  useEffect(() => onForeground(checkSession), []);

  return (
    <ACard style={styles.card}>
      <HStack gap={SP.sm}>
        <Text accessibilityRole="header" style={[TEXT.heading, styles.fill]}>
          {t('Хувийн мэдээлэл')}
        </Text>
        {editing ? null : (
          <AdminBtn tone="ghost" size="sm" onPress={form.startEdit}>
            {t('Засах')}
          </AdminBtn>
        )}
      </HStack>

      <Detail icon={IconUser} label={t('Нэр')} error={editing ? errors.name : undefined}>
        {editing ? (
          <AdminInput label={t('Нэр')} maxLength={MAX_NAME_LENGTH} {...bind('name')} />
        ) : (
          <Value>{account.displayName}</Value>
        )}
      </Detail>

      <Detail icon={IconMail} label={t('И-мэйл')}>
        {changingEmail ? (
          <EmailChange email={account.email} onClose={() => setChangingEmail(false)} />
        ) : (
          <HStack wrap gap={SP.sm} justify="space-between">
            <Value>{account.email}</Value>
            {editing ? null : (
              <AdminBtn tone="ghost" size="sm" onPress={() => setChangingEmail(true)}>
                {t('И-мэйл солих')}
              </AdminBtn>
            )}
          </HStack>
        )}
      </Detail>

      <Detail
        icon={IconPhone}
        label={t('Утасны дугаар')}
        error={editing ? errors.phone : undefined}
      >
        {editing ? (
          <PhoneRow>
            <AdminInput
              label={t('Утасны дугаар')}
              keyboardType="number-pad"
              placeholder="99XXXXXX"
              {...bind('phone', cleanPhoneInput)}
            />
          </PhoneRow>
        ) : (
          <Value>{account.phone ? `+976 ${phoneToForm(account.phone)}` : undefined}</Value>
        )}
      </Detail>

      {editing ? (
        <ButtonRow>
          <SaveBtn busy={form.saving} onPress={form.saveInfo} />
          <AdminBtn tone="ghost" onPress={form.cancelEdit}>
            {t('Цуцлах')}
          </AdminBtn>
        </ButtonRow>
      ) : null}

      {form.pending ? (
        <ContactOtpModal
          updates={form.pending}
          accountEmail={account.email ?? ''}
          accent={TOKENS.coral}
          onClose={form.dropPending}
          onDone={form.finish}
        />
      ) : null}
    </ACard>
  );
}

interface DetailProps {
  icon: IconComponent;
  label: string;
  error?: string;
  children: ReactNode;
}

function Detail({ icon: Glyph, label, error, children }: DetailProps) {
  const t = useT();

  return (
    <View style={styles.detail}>
      <HStack gap={6}>
        <Glyph size={14} color={TOKENS.inkMuted} />
        <Text style={TEXT.label}>{label}</Text>
      </HStack>
      {children}
      <InlineNote>{error ? t(error) : null}</InlineNote>
    </View>
  );
}

function Value({ children }: { children: string | undefined }) {
  return (
    <Text style={[TEXT.rowTitle, styles.value, !children && styles.absent]}>{children || '—'}</Text>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.lg },
  fill: { flex: 1 },
  detail: { gap: 6 },
  value: { flexShrink: 1 },
  absent: { color: TOKENS.inkSubtle },
});
