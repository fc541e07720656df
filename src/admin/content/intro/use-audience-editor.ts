import { useState } from 'react';

import { useOutcome, usePageError, useRecordDialog, useUpload, type Upload } from '@/admin/kit';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { changed, fieldsOf, type Change } from '@/core/use-fields';
import { useLastingAction } from '@/core/use-lasting-action';
import type { IntroMediaItem } from '@/domain/platform/records';

import { draftOf, draftProblem, uploadItem, type IntroDraft } from './intro-rules';

/**
 * One audience's card. Its fields are filled from the first confirmed item, and never again. A card
 * opened during a save follows the stored item until it is edited, so that it shows what was saved.
 */
export function useAudienceEditor(key: string, item: IntroMediaItem | undefined, read: ReadStatus) {
  const t = useT();
  const [draft, setDraft] = useState<IntroDraft>();
  const values = draft ?? draftOf(item);
  const set = (change: Change<IntroDraft>) => setDraft((last = values) => changed(last, change));

  const note = usePageError();
  const { percent, withUpload } = useUpload();

  async function save(upload: Upload) {
    const saved = await uploadItem(values, `intro/${key}`, upload);
    await adminUpdateSettings({ introMedia: { [key]: saved } });
    const { url, durationLabel, storedPoster } = draftOf(saved);
    // A file picked while this save ran is still to be saved.
    set(({ file, poster }) => ({
      url,
      durationLabel,
      storedPoster,
      file: file === values.file ? null : file,
      poster: poster === values.poster ? null : poster,
    }));
  }

  const { attempt } = useOutcome({
    done: t('Интро хадгалагдлаа'),
    failed: 'Хадгалахад алдаа гарлаа.',
    page: note,
  });

  const saving = useLastingAction(`intro/${key}`, async () => {
    const problem = draftProblem(values);
    if (problem) note.show(t(problem));
    else await attempt(() => withUpload(save));
  });
  if (!draft && read.confirmed && !saving.openedMidRun) setDraft(values);

  const removal = useRecordDialog({
    list: { ...read, rows: item?.url ? [item] : [] },
    idOf: () => key,
    blank: {},
    async act() {
      await adminUpdateSettings({ introMedia: { [key]: null } });
      set(draftOf());
    },
    done: t('Интро устгагдлаа'),
    failed: 'Устгахад алдаа гарлаа.',
    page: note,
  });

  return {
    ...fieldsOf(values, set),
    filled: draft !== undefined || (read.confirmed && !saving.busy),
    error: note.message,
    percent,
    saving,
    removal,
    /** A save and a removal exclude each other, or the slower would undo the other. */
    canAct: read.confirmed && !saving.busy && !removal.modal.busy,
  };
}
