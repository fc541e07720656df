import { useState } from 'react';

import type { UserProfile } from '@/core/identity/account';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useFields } from '@/core/use-fields';
import { useToast } from '@/design-system';
import type { ProfileUpdates } from '@/domain/account/profile-calls';
import type { ProfileUpdater } from '@/domain/account/use-update-profile';

import { detailsChanges, detailsErrors, detailsOf, type Details } from './profile-rules';
import { useOpening } from './use-opening';

/** Editing the name and the phone. A new phone is saved only with an e-mailed code. */
export function useDetailsForm(account: UserProfile, { updateProfile }: ProfileUpdater) {
  const t = useT();
  const toast = useToast();
  const editing = useOpening();
  const { values, set, bind } = useFields(detailsOf(account));
  const [errors, setErrors] = useState<Partial<Details>>({});
  const [pending, setPending] = useState<ProfileUpdates | null>(null);

  function startEdit() {
    set(detailsOf(account));
    setErrors({});
    editing.open();
  }

  function finish() {
    setPending((current) => (current === pending ? null : current));
    editing.close();
    toast.success(t('Хадгалагдлаа'));
  }

  const { run: saveInfo } = useAction(async () => {
    const found = detailsErrors(values);
    setErrors(found);
    if (found.name || found.phone) return;

    const updates = detailsChanges(values, account);
    if (!updates) editing.close();
    else if (updates.phone !== undefined) setPending(updates);
    else if (await updateProfile(updates)) finish();
    else toast.error(t('Хадгалахад алдаа гарлаа. Дахин оролдоно уу.'));
  });

  return {
    editing: editing.isOpen,
    bind,
    errors,
    /** The change that waits for its code. */
    pending,
    dropPending: () => setPending(null),
    startEdit,
    cancelEdit: editing.close,
    saveInfo,
    finish,
  };
}
