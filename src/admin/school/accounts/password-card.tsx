import { AdminField } from '@/admin/kit';
import { useT } from '@/core/language/use-t';

import { SaveButtons } from '../save-buttons';
import { SectionCard } from '../section';
import { NewPasswordInput } from './new-password-input';
import type { PasswordReset } from './use-password-reset';

export function PasswordCard({ reset: { card, setText, save, cancel } }: { reset: PasswordReset }) {
  const t = useT();
  if (!card) return null;
  const { uid, displayName = '' } = card.target;

  return (
    <SectionCard key={uid} title={`${t('Шинэ нууц үг')}: ${displayName}`}>
      <AdminField label={t('Нууц үг')}>
        {/* The card opens below the list; taking the focus scrolls it into view. */}
        <NewPasswordInput autoFocus value={card.text} onChangeText={setText} />
      </AdminField>
      <SaveButtons onSave={save} onCancel={cancel} />
    </SectionCard>
  );
}
