import { useReducer } from 'react';

import { useLastingStaffAction } from '@/admin/kit';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import type { StoredSettings } from '@/admin/shared/settings-record';
import { useT } from '@/core/language/use-t';

import type { InputValue } from './setting-rows';
import { draftReducer } from './settings-draft';
import { settingsForm } from './settings-form';

/** The form over the live settings, and its save. Only `confirmed` settings can be saved over. */
export function useSettingsEditor(stored: StoredSettings, confirmed: boolean) {
  const t = useT();
  const [draft, dispatch] = useReducer(draftReducer, { stored, edits: {} });
  if (draft.stored !== stored) dispatch({ type: 'documentChanged', stored });

  const { patch, ...form } = settingsForm(stored, draft.edits);

  async function save() {
    dispatch({ type: 'saveStarted' });
    await adminUpdateSettings(patch).catch((failure: unknown) => {
      dispatch({ type: 'saveFailed' });
      throw failure;
    });
    dispatch({ type: 'saveSucceeded' });
  }
  const saving = useLastingStaffAction('settings', save, {
    done: t('Тохиргоо хадгалагдлаа'),
    failed: 'Хадгалахад алдаа гарлаа.',
  });

  return {
    ...form,
    edit: (path: string, value: InputValue) => dispatch({ type: 'edited', path, value }),
    canSave: confirmed && form.dirty && !form.invalid && !saving.busy,
    saving: saving.busy,
    save: saving.run,
  };
}
