import { useState } from 'react';

import { useStaffAction } from '@/admin/kit';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import type { StoredSettings } from '@/admin/shared/settings-record';
import { fetchSettings } from '@/admin/shared/use-platform-settings';
import { NO_CONNECTION } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';

import type { Edits, InputValue } from './setting-rows';
import { changingEdits, patchOver, settingsForm } from './settings-form';

/** The form over the live settings, and its save. Only `confirmed` settings can be saved over. */
export function useSettingsEditor(stored: StoredSettings, confirmed: boolean) {
  const t = useT();
  const [edits, setEdits] = useState<Edits>({});

  // An edit that changes nothing is dropped, or a later save would write it over a colleague's change.
  const [seen, setSeen] = useState(stored);
  if (seen !== stored) {
    setSeen(stored);
    setEdits(changingEdits(seen, edits));
  }

  const form = settingsForm(stored, edits);

  async function save() {
    // Contact and social are sent whole, so the patch is made over what is stored by now.
    const current = await fetchSettings().catch(() => null);
    if (!current) throw new Error(NO_CONNECTION);
    await adminUpdateSettings(patchOver(current, stored, edits));
    // Also brings the live settings up to date, before the inputs fall back to them.
    await fetchSettings().catch(() => null);
    setEdits({});
  }
  const saving = useStaffAction(save, {
    done: t('Тохиргоо хадгалагдлаа'),
    failed: 'Хадгалахад алдаа гарлаа.',
  });

  return {
    ...form,
    edit: (path: string, value: InputValue) => setEdits((last) => ({ ...last, [path]: value })),
    canSave: confirmed && form.dirty && !form.invalid && !saving.busy,
    saving: saving.busy,
    save: saving.run,
  };
}
