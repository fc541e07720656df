import { usePageError, useRecordDialog, useStaffAction, useUpload } from '@/admin/kit';
import { isKind, type UploadFile } from '@/admin/kit/uploads/upload-file';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { holdScreen } from '@/core/screen-hold';
import { useEdits } from '@/core/use-fields';
import { useToast } from '@/design-system';

import type { Slot } from './slots';

const draftOf = (text: string): { text: string; file: UploadFile | null } => ({ text, file: null });

export function useImageSlot({ key, folder }: Slot, savedUrl: string, read: ReadStatus) {
  const t = useT();
  const toast = useToast();
  const { values, set, bind, restart } = useEdits(savedUrl, draftOf);
  const { file } = values;
  const url = values.text.trim();
  const { percent, withUpload, giveUp } = useUpload();
  const note = usePageError();
  const outcome = { page: note, quiet: true };

  async function store(address: string | null) {
    await holdScreen(() => adminUpdateSettings({ [key]: address }));
    restart(draftOf(address ?? ''));
    toast.success(address ? t('Зураг шинэчлэгдлээ.') : t('Зураг устлаа.'));
  }

  function problem() {
    if (file) return isKind(file, 'image') ? null : 'Зөвхөн зураг файл оруулна уу.';
    return url ? null : 'Зураг сонгох эсвэл хаяг оруулна уу.';
  }

  const saving = useStaffAction(
    () => withUpload(async (upload) => store(file ? (await upload(file, folder)).url : url)),
    { ...outcome, hold: false, check: problem, failed: 'Хадгалахад алдаа гарлаа.' },
  );

  const removal = useRecordDialog({
    ...outcome,
    list: { ...read, rows: savedUrl ? [savedUrl] : [] },
    // Another picture put in its place is another record, which nobody asked to delete.
    idOf: (address) => address,
    blank: {},
    act: () => store(null),
    failed: 'Устгахад алдаа гарлаа.',
  });

  return {
    file,
    previewUri: file?.uri ?? (url || savedUrl),
    changed: file !== null || url !== savedUrl,
    percent,
    giveUp,
    bind,
    pick(picked: UploadFile) {
      note.clear();
      set({ file: picked });
    },
    dropFile: () => set({ file: null }),
    error: note.message,
    saving,
    removal,
  };
}
