import { useState } from 'react';

import type { UserProfile } from '@/core/identity/account';
import { useT } from '@/core/language/use-t';
import { noteChange } from '@/core/screen-hold';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import type { ProfileUpdates } from '@/domain/account/profile-calls';
import { saveDetails } from '@/domain/account/save-details';
import { checkSession } from '@/domain/credentials/change-password';
import { followAddress } from '@/domain/credentials/saved-login';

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

interface Edit {
  /** The account as the form opened with it, so that a field nobody touched is no change. */
  opened: UserProfile;
  form: ProfileForm;
}

/** The edit mode of the profile. */
export function useProfileEditor(account: UserProfile) {
  const t = useT();
  const toast = useToast();
  const [edit, setEdit] = useState<Edit | null>(null);
  const [errors, setErrors] = useState<FieldErrors>({});
  const [saved, setSaved] = useState(false);
  const [pendingContact, setPendingContact] = useState<ProfileUpdates | null>(null);

  const { opened, form } = edit ?? { opened: account, form: formFrom(account) };
  const updates = buildUpdates(form, opened);

  const direct = useAction(() => saveDetails(updates), undefined, {
    hold: true,
    onDone: finishSave,
  });

  function restart(next: Edit | null) {
    setEdit(next);
    setErrors({});
    direct.setError(null);
  }

  function save() {
    const found = validate(form, opened);
    setErrors(found);
    if (!isEmpty(found)) return;

    direct.setError(null);
    if (needsCode(updates, account)) setPendingContact(updates);
    else void direct.run();
  }

  async function finishSave() {
    setPendingContact(null);
    restart(null);
    setSaved(true);
    if (!pendingContact?.email) return toast.success(t('Хадгалагдлаа'));

    toast.info(t('И-мэйл солигдлоо. Шинэ хаягаараа дахин нэвтэрнэ үү.'));
    await followAddress(opened.email ?? '', pendingContact.email);
    await checkSession();
  }

  return {
    editing: edit !== null,
    /** The stored values outside edit mode. */
    form,
    /**
     * A row's error. Save is far below the rows, so each failed save scrolls to the first error.
     */
    errorOf: (field: (typeof TOP_TO_BOTTOM)[number]) => ({
      error: errors[field],
      revealOn: field === TOP_TO_BOTTOM.find((each) => errors[each]) && errors,
    }),
    canSave: edit !== null && !isEmpty(updates),
    saving: direct.busy,
    saveError: direct.error,
    /** Something was saved during this visit. */
    saved,
    /** The change that waits for its e-mail code. */
    pendingContact,
    change: (values: Partial<ProfileForm>) =>
      setEdit((current) => current && { ...current, form: { ...current.form, ...values } }),
    startEdit: () => restart({ opened: account, form: formFrom(account) }),
    cancelEdit() {
      // Other rows take the place of the form's buttons, on which a second tap may be on its way.
      noteChange();
      restart(null);
    },
    dropPendingContact: () => setPendingContact(null),
    save,
    finishSave,
  };
}

export type ProfileEditor = ReturnType<typeof useProfileEditor>;
