import { useReducer } from 'react';

import { useLastingStaffAction } from '@/admin/kit';
import type { StoredSettings } from '@/admin/shared/settings-record';
import { useT } from '@/core/language/use-t';

import type { InputValue } from './setting-rows';
import { draftReducer } from './settings-draft';
import { settingsForm } from './settings-form';
import { saveSettings, useIsRestoring } from './settings-writes';

/** The form over the live settings, and its save. Only `confirmed` settings can be saved over. */
export function useSettingsEditor(stored: StoredSettings, confirmed: boolean) {
  const t = useT();
  const restoring = useIsRestoring();
  const [draft, dispatch] = useReducer(draftReducer, { stored, edits: {} });
  if (draft.stored !== stored) dispatch({ type: 'documentChanged', stored });

  const { patch, ...form } = settingsForm(stored, draft.edits);

  async function save() {
    dispatch({ type: 'saveStarted' });
    await saveSettings(patch).catch((failure: unknown) => {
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
    canSave: confirmed && form.dirty && !form.invalid && !saving.busy && !restoring,
    saving: saving.busy,
    save: saving.run,
  };
}
