import { useReducer } from 'react';

import { useOutcome } from '@/admin/kit';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import type { StoredSettings } from '@/admin/shared/settings-record';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';

import type { InputValue } from './setting-rows';
import { draftReducer } from './settings-draft';
import { settingsForm } from './settings-form';

/** The form over the live settings, and its save. Only `confirmed` settings can be saved over. */
export function useSettingsEditor(stored: StoredSettings, confirmed: boolean) {
  const t = useT();
  const { attempt } = useOutcome({
    done: t('Тохиргоо хадгалагдлаа'),
    failed: 'Хадгалахад алдаа гарлаа.',
  });
  const [draft, dispatch] = useReducer(draftReducer, { stored, edits: {} });
  if (draft.stored !== stored) dispatch({ type: 'documentChanged', stored });

  const { patch, ...form } = settingsForm(stored, draft.edits);

  const saving = useAction(async () => {
    dispatch({ type: 'saveStarted' });
    const failure = await attempt(() => adminUpdateSettings(patch));
    dispatch({ type: failure ? 'saveFailed' : 'saveSucceeded' });
  });

  return {
    ...form,
    edit: (path: string, value: InputValue) => dispatch({ type: 'edited', path, value }),
    canSave: confirmed && form.dirty && !form.invalid && !saving.busy,
    saving: saving.busy,
    save: saving.run,
  };
}
