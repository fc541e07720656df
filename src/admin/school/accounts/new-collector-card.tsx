import { AdminBtn, AdminField, AdminInput } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { PASSWORD_HINT } from '@/domain/credentials/password-rules';

import { GuidedCard } from '../section';
import { NewPasswordInput } from './new-password-input';
import { useNewCollector } from './use-new-collector';

export function NewCollectorCard() {
  const t = useT();
  const { bind, create } = useNewCollector();

  return (
    <GuidedCard
      title={t('Шинэ бүртгэгч')}
      text={t(
        'Бүртгэгч аппаас өөрөө бүртгүүлдэггүй — тэр сурагчид мөнгө тарааж, оноо олгодог тул бүртгэлийг нь админ үүсгэнэ. И-мэйл, нууц үгийг ажилтанд дамжуулна.',
      )}
    >
      <AdminField label={t('Нэр')}>
        <AdminInput placeholder={t('Ажилтны нэр')} {...bind('name')} />
      </AdminField>
      <AdminField label={t('И-мэйл')}>
        <AdminInput
          placeholder="name@example.com"
          autoCapitalize="none"
          keyboardType="email-address"
          {...bind('email')}
        />
      </AdminField>
      <AdminField label={t('Түр нууц үг')} hint={t(PASSWORD_HINT)}>
        <NewPasswordInput {...bind('password')} />
      </AdminField>
      <AdminBtn tone="coral" disabled={create.busy} onPress={create.run}>
        {t('Бүртгэгч үүсгэх')}
      </AdminBtn>
    </GuidedCard>
  );
}
