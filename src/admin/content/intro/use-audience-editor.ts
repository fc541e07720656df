import { useState } from 'react';

import { useStaffAction, usePageError, useRecordDialog, useUpload, type Upload } from '@/admin/kit';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useFields } from '@/core/use-fields';
import type { IntroMediaItem } from '@/domain/platform/records';

import { draftOf, draftProblem, uploadItem } from './intro-rules';

/** One audience's card. Its fields are filled from the first confirmed item, and never again. */
export function useAudienceEditor(key: string, item: IntroMediaItem | undefined, read: ReadStatus) {
  const t = useT();
  const fields = useFields(draftOf(item));
  const { values, set } = fields;
  const [filled, setFilled] = useState(read.confirmed);
  if (!filled && read.confirmed) {
    setFilled(true);
    set(draftOf(item));
  }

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
  const saving = useStaffAction(() => withUpload(save), {
    check: () => draftProblem(values),
    done: t('Интро хадгалагдлаа'),
    failed: 'Хадгалахад алдаа гарлаа.',
    page: note,
  });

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
    ...fields,
    filled,
    error: note.message,
    percent,
    saving,
    removal,
    /** A save and a removal exclude each other, or the slower would undo the other. */
    canAct: read.confirmed && !saving.busy && !removal.modal.busy,
  };
}
