import { AdminField } from '@/admin/kit';
import { useT } from '@/core/language/use-t';

import { SaveButtons } from '../save-buttons';
import { GuidedCard } from '../section';
import { NewPasswordInput } from './new-password-input';
import type { PasswordReset } from './use-account-password-reset';

export function PasswordResetCard({
  reset: { card, setText, save, cancel },
}: {
  reset: PasswordReset;
}) {
  const t = useT();
  if (!card) return null;
  const { uid, displayName = '' } = card.target;

  return (
    <GuidedCard key={uid} title={`${t('Шинэ нууц үг')}: ${displayName}`}>
      <AdminField label={t('Нууц үг')}>
        {/* The card opens below the list; taking the focus scrolls it into view. */}
        <NewPasswordInput autoFocus value={card.text} onChangeText={setText} />
      </AdminField>
      <SaveButtons onSave={save} onCancel={cancel} />
    </GuidedCard>
  );
}
