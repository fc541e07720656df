import { useStaffAction } from '@/admin/kit';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import type { StoredSettings } from '@/admin/shared/settings-record';
import { fetchSettings } from '@/admin/shared/use-platform-settings';
import { NO_CONNECTION } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';
import { useEdits } from '@/core/use-fields';

import type { InputValue } from './setting-rows';
import { inputsOf, settingsForm } from './settings-form';

/** The form over the live settings, and its save. Only `confirmed` settings can be saved over. */
export function useSettingsEditor(stored: StoredSettings, confirmed: boolean) {
  const t = useT();
  const { values, set, over, restart } = useEdits(stored, inputsOf);
  const form = settingsForm(stored, values);

  async function save() {
    // Contact and social are sent whole, so the patch is made over what is stored by now.
    const current = await fetchSettings().catch(() => null);
    if (!current) throw new Error(NO_CONNECTION);
    const inputs = over(current);
    await adminUpdateSettings(settingsForm(current, inputs).patch);
    restart(inputs);
  }
  const saving = useStaffAction(save, {
    done: t('Тохиргоо хадгалагдлаа'),
    failed: 'Хадгалахад алдаа гарлаа.',
  });

  return {
    ...form,
    edit: (path: string, value: InputValue) => set({ [path]: value }),
    canSave: confirmed && form.dirty && !form.invalid && !saving.busy,
    saving: saving.busy,
    save: saving.run,
  };
}
