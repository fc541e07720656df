import { useState } from 'react';

import type { UserProfile } from '@/core/identity/account';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import type { ProfileUpdates } from '@/domain/account/profile-calls';
import type { ProfileUpdater } from '@/domain/account/use-update-profile';

import {
  buildUpdates,
  formFrom,
  isEmpty,
  needsCode,
  validate,
  type FieldErrors,
  type ProfileForm,
} from './profile-form';

const TOP_TO_BOTTOM = ['displayName', 'email', 'phone', 'orgName', 'centerName'] as const;

/** The edit mode of the profile. The form is taken once, and compared with the live account. */
export function useProfileEditor(account: UserProfile, { updateProfile }: ProfileUpdater) {
  const t = useT();
  const toast = useToast();
  const [draft, setDraft] = useState<ProfileForm | null>(null);
  const [errors, setErrors] = useState<FieldErrors>({});
  const [saveFailed, setSaveFailed] = useState(false);
  const [saved, setSaved] = useState(false);
  const [pendingContact, setPendingContact] = useState<ProfileUpdates | null>(null);

  const form = draft ?? formFrom(account);
  const updates = buildUpdates(form, account);

  function restart(next: ProfileForm | null) {
    setDraft(next);
    setErrors({});
    setSaveFailed(false);
  }

  function reportSaved() {
    setSaved(true);
    toast.success(t('Хадгалагдлаа'));
  }

  const saving = useAction(
    async () => {
      const stored = await updateProfile(updates);
      if (stored) reportSaved();
      return stored;
    },
    undefined,
    { hold: true, onDone: (stored) => (stored ? restart(null) : setSaveFailed(true)) },
  );

  function save() {
    const found = validate(form, account);
    setErrors(found);
    if (!isEmpty(found)) return;

    setSaveFailed(false);
    if (needsCode(updates, account)) setPendingContact(updates);
    else void saving.run();
  }

  /** The code's dialog may have been closed, and another edit begun, before its save ended. */
  function finishSave() {
    setPendingContact((current) => (current === pendingContact ? null : current));
    setDraft((current) => (current === draft ? null : current));
    reportSaved();
  }

  return {
    editing: draft !== null,
    /** The stored values outside edit mode. */
    form,
    /**
     * A row's error. Save is far below the rows, so each failed save scrolls to the first error.
     */
    errorOf: (field: (typeof TOP_TO_BOTTOM)[number]) => ({
      error: errors[field],
      revealOn: field === TOP_TO_BOTTOM.find((each) => errors[each]) && errors,
    }),
    canSave: draft !== null && !isEmpty(updates),
    saveFailed,
    /** Something was saved during this visit. */
    saved,
    /** The change that waits for its e-mail code. */
    pendingContact,
    change: (values: Partial<ProfileForm>) =>
      setDraft((current) => current && { ...current, ...values }),
    startEdit: () => restart(formFrom(account)),
    cancelEdit: () => restart(null),
    dropPendingContact: () => setPendingContact(null),
    save,
    finishSave,
  };
}

export type ProfileEditor = ReturnType<typeof useProfileEditor>;
