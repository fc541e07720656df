import { useState } from 'react';

import type { UserProfile } from '@/core/identity/account';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useEdits } from '@/core/use-fields';
import { useToast } from '@/design-system';
import type { ProfileUpdates } from '@/domain/account/profile-calls';
import { saveDetails } from '@/domain/account/save-details';

import { detailsChanges, detailsErrors, detailsOf, type Details } from './profile-rules';

/** Editing the name and the phone. A new phone is saved only with an e-mailed code. */
export function useDetailsForm(account: UserProfile) {
  const t = useT();
  const toast = useToast();
  const [editing, setEditing] = useState(false);
  const { values, bind, restart } = useEdits(account, detailsOf);
  const [errors, setErrors] = useState<Partial<Details>>({});
  const [pending, setPending] = useState<ProfileUpdates | null>(null);

  function startEdit() {
    restart(detailsOf(account));
    setErrors({});
    setEditing(true);
  }

  function finish() {
    setPending(null);
    setEditing(false);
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

    const updates = detailsChanges(values, account);
    if (!updates) setEditing(false);
    else if (updates.phone !== undefined) setPending(updates);
    else void direct.run(updates);
  }

  return {
    editing,
    bind,
    errors,
    /** The change that waits for its code. */
    pending,
    dropPending: () => setPending(null),
    startEdit,
    cancelEdit: () => setEditing(false),
    saveInfo,
    saving: direct.busy,
    finish,
  };
}
