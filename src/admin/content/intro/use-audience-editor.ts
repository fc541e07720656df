import { usePageError, useRecordDialog, useStaffAction, useUpload, type Upload } from '@/admin/kit';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { holdScreen } from '@/core/screen-hold';
import { useEdits } from '@/core/use-fields';
import { useToast } from '@/design-system';
import type { IntroMediaItem } from '@/domain/platform/records';

import { draftOf, draftProblem, itemOf, uploadFiles } from './intro-rules';
import { fetchIntro } from './queries';

/** One audience's card: the stored item, with some of its fields edited. */
export function useAudienceEditor(key: string, item: IntroMediaItem | undefined, read: ReadStatus) {
  const t = useT();
  const toast = useToast();
  const { over, restart, ...fields } = useEdits(item, draftOf);
  const { values } = fields;
  const note = usePageError();
  const { percent, withUpload, giveUp } = useUpload();

  async function save(upload: Upload) {
    const uploaded = await uploadFiles(values, `intro/${key}`, upload);
    await holdScreen(async () => {
      const draft = over(await fetchIntro(key), uploaded);
      const problem = draftProblem(draft);
      if (problem) throw new Error(problem);
      const saved = itemOf(draft);
      await adminUpdateSettings({ introMedia: { [key]: saved } });
      restart(draftOf(saved));
    });
    toast.success(t('Интро хадгалагдлаа'));
  }

  const saving = useStaffAction(() => withUpload(save), {
    hold: false,
    check: () => draftProblem(values),
    failed: 'Хадгалахад алдаа гарлаа.',
    page: note,
  });

  const removal = useRecordDialog({
    list: { ...read, rows: item?.url ? [item] : [] },
    // Another intro put in its place is another record, which nobody asked to delete.
    idOf: ({ url }) => url,
    blank: {},
    async act() {
      await adminUpdateSettings({ introMedia: { [key]: null } });
      restart(draftOf());
    },
    done: t('Интро устгагдлаа'),
    failed: 'Устгахад алдаа гарлаа.',
    page: note,
  });

  return {
    ...fields,
    error: note.message,
    percent,
    giveUp,
    saving,
    removal,
    canAct: read.confirmed && !saving.busy,
  };
}
