import { AdminBtn, ButtonRow } from '@/admin/kit';
import { copyText } from '@/core/device/clipboard';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import type { ChildCredentials } from '@/domain/school/calls';
import { CredRow } from '@/widgets/school/cred-row';

import { GuidedCard } from '../section';

interface CredentialsCardProps {
  credentials: ChildCredentials;
  onClose: () => void;
}

/** A new pupil's credentials, readable this once. */
export function CredentialsCard({ credentials, onClose }: CredentialsCardProps) {
  const t = useT();
  const toast = useToast();
  const { username, password, childCode } = credentials;

  const copy = useAction(async () => {
    await copyText(`${t('Нэвтрэх нэр')}: ${username}\n${t('Нууц үг')}: ${password}`);
    toast.success(t('Хуулагдлаа'));
  });

  return (
    <GuidedCard
      title={t('Сурагч бүртгэгдлээ')}
      text={t(
        'Нууц үг хаана ч хадгалагдахгүй. Одоо сурагчид уншиж өгнө үү — цонхыг хаасны дараа дахин харагдахгүй.',
      )}
    >
      <CredRow label={t('Нэвтрэх нэр')} value={username} />
      <CredRow label={t('Нууц үг')} value={password} />
      <CredRow label={t('Хувийн код')} value={childCode} />
      <ButtonRow>
        <AdminBtn tone="coral" onPress={copy.run}>
          {t('Хуулах')}
        </AdminBtn>
        <AdminBtn tone="ghost" onPress={onClose}>
          {t('Хаах')}
        </AdminBtn>
      </ButtonRow>
    </GuidedCard>
  );
}
