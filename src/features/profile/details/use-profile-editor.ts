import { useState } from 'react';

import type { UserProfile } from '@/core/identity/account';
import { useT } from '@/core/language/use-t';
import { noteChange } from '@/core/screen-hold';
import { useAction } from '@/core/use-action';
import { useEdits } from '@/core/use-fields';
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
} from './profile-form';

const TOP_TO_BOTTOM = ['displayName', 'email', 'phone', 'orgName', 'centerName'] as const;

/** A change that waits for its e-mail code, and the address that the account had before it. */
interface PendingContact {
  updates: ProfileUpdates;
  accountEmail: string;
}

/** The edit mode of the profile. */
export function useProfileEditor(account: UserProfile) {
  const t = useT();
  const toast = useToast();
  const [editing, setEditing] = useState(false);
  const { values: form, set: change, restart } = useEdits(account, formFrom);
  const [errors, setErrors] = useState<FieldErrors>({});
  const [saved, setSaved] = useState(false);
  const [pendingContact, setPendingContact] = useState<PendingContact | null>(null);

  const updates = buildUpdates(form, account);

  const direct = useAction(() => saveDetails(updates), undefined, {
    hold: true,
    onDone: finishSave,
  });

  /** Either way the form shows the account as it is. */
  function switchTo(edit: boolean) {
    setEditing(edit);
    restart(formFrom(account));
    setErrors({});
    direct.setError(null);
  }

  function save() {
    const found = validate(form, account);
    setErrors(found);
    if (!isEmpty(found)) return;

    direct.setError(null);
    const accountEmail = account.email ?? '';
    if (needsCode(updates, account)) setPendingContact({ updates, accountEmail });
    else void direct.run();
  }

  async function finishSave() {
    setPendingContact(null);
    switchTo(false);
    setSaved(true);
    const address = pendingContact?.updates.email;
    if (!address) return toast.success(t('Хадгалагдлаа'));

    toast.info(t('И-мэйл солигдлоо. Шинэ хаягаараа дахин нэвтэрнэ үү.'));
    await followAddress(pendingContact.accountEmail, address);
    await checkSession();
  }

  return {
    editing,
    /** The stored values outside edit mode. */
    form,
    /**
     * A row's error. Save is far below the rows, so each failed save scrolls to the first error.
     */
    errorOf: (field: (typeof TOP_TO_BOTTOM)[number]) => ({
      error: errors[field],
      revealOn: field === TOP_TO_BOTTOM.find((each) => errors[each]) && errors,
    }),
    canSave: !isEmpty(updates),
    saving: direct.busy,
    saveError: direct.error,
    /** Something was saved during this visit. */
    saved,
    pendingContact,
    change,
    startEdit: () => switchTo(true),
    cancelEdit() {
      // Other rows take the place of the form's buttons, on which a second tap may be on its way.
      noteChange();
      switchTo(false);
    },
    dropPendingContact: () => setPendingContact(null),
    save,
    finishSave,
  };
}

export type ProfileEditor = ReturnType<typeof useProfileEditor>;
