import { Text } from 'react-native';

import { AdminBtn, AdminField, AdminInput, TEXT } from '@/admin/kit';
import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { SelectField } from '@/design-system';
import { PUPIL_ACCENT } from '@/design-system/theme';
import { typedAge } from '@/domain/school/registration';

import { HeldGate } from '../held-rows';
import { GuidedCard } from '../section';
import { CredentialsCard } from './credentials-card';
import type { NewChildForm } from './use-new-child';

export function NewChildCard({ form }: { form: NewChildForm }) {
  const t = useT();
  const { bind, sessions, register, credentials, dismiss } = form;
  if (credentials) return <CredentialsCard credentials={credentials} onClose={dismiss} />;

  return (
    <GuidedCard
      title={t('Сурагч бүртгэх')}
      text={t(
        'Хайлтаас олдоогүй сурагчийг эндээс шууд бүртгэнэ. Нэвтрэх нэр, нууц үгийг сервер үүсгэж, нэг л удаа харуулна.',
      )}
    >
      <AdminField label={t('Нэр')}>
        <AdminInput placeholder={t('Сурагчийн нэр')} {...bind('name')} />
      </AdminField>
      <AdminField label={t('Нас')}>
        <AdminInput placeholder="12" keyboardType="number-pad" {...bind('age', typedAge)} />
      </AdminField>
      <AdminField label={t('Анги (заавал биш)')}>
        <AdminInput placeholder={t('Жишээ: 6а')} {...bind('className')} />
      </AdminField>
      <HeldGate read={sessions.read} held={sessions.open.length > 0}>
        <SessionField {...sessions} />
      </HeldGate>
      <AdminBtn
        tone="coral"
        busy={register.busy}
        busyLabel={t('Бүртгэж байна…')}
        onPress={register.run}
      >
        {t('Бүртгэх')}
      </AdminBtn>
    </GuidedCard>
  );
}

function SessionField({ open, sessionId, choose }: NewChildForm['sessions']) {
  const t = useT();

  if (open.length === 0) {
    return (
      <Text style={TEXT.hint}>
        {t(
          'Нээлттэй ажил байхгүй тул сургууль заагдахгүй. Дараа нь сурагчийн профайлаас нэмж болно.',
        )}
      </Text>
    );
  }
  return (
    <AdminField label={t('Сургууль — нээлттэй ажлаас (заавал биш)')}>
      <SelectField
        title={t('Нээлттэй ажил сонгох')}
        emptyLabel={t('Сургууль заахгүй')}
        clearLabel={t('Сургууль заахгүй')}
        accent={PUPIL_ACCENT.fg}
        options={open.map((session) => ({
          id: session.sessionId,
          label: dotted(session.schoolName, session.collectorName),
        }))}
        value={sessionId}
        onChange={choose}
      />
    </AdminField>
  );
}
