import { useState } from 'react';

import type { UserProfile } from '@/core/identity/account';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useFields } from '@/core/use-fields';
import { useToast } from '@/design-system';
import type { ProfileUpdates } from '@/domain/account/profile-calls';
import { saveDetails } from '@/domain/account/save-details';

import { detailsChanges, detailsErrors, detailsOf, type Details } from './profile-rules';

/** Editing the name and the phone. A new phone is saved only with an e-mailed code. */
export function useDetailsForm(account: UserProfile) {
  const t = useT();
  const toast = useToast();
  /** The account as the form opened with it. */
  const [opened, setOpened] = useState<UserProfile | null>(null);
  const { values, set, bind } = useFields(detailsOf(account));
  const [errors, setErrors] = useState<Partial<Details>>({});
  const [pending, setPending] = useState<ProfileUpdates | null>(null);

  function startEdit() {
    set(detailsOf(account));
    setErrors({});
    setOpened(account);
  }

  function finish() {
    setPending(null);
    setOpened(null);
    toast.success(t('Хадгалагдлаа'));
  }

  const direct = useAction(saveDetails, undefined, {
    hold: true,
    onDone: finish,
    onError: toast.error,
  });

  function saveInfo() {
    const found = detailsErrors(values);
    setErrors(found);
    if (found.name || found.phone) return;

    const updates = opened && detailsChanges(values, opened);
    if (!updates) setOpened(null);
    else if (updates.phone !== undefined) setPending(updates);
    else void direct.run(updates);
  }

  return {
    editing: opened !== null,
    bind,
    errors,
    /** The change that waits for its code. */
    pending,
    dropPending: () => setPending(null),
    startEdit,
    cancelEdit: () => setOpened(null),
    saveInfo,
    saving: direct.busy,
    finish,
  };
}
