import { useState } from 'react';

import { usePageError, useRecordDialog, useStaffAction, useUpload } from '@/admin/kit';
import { isKind, type UploadFile } from '@/admin/kit/uploads/upload-file';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { holdScreen } from '@/core/screen-hold';
import { useToast } from '@/design-system';

import type { Slot } from './slots';

export function useImageSlot({ key, folder }: Slot, savedUrl: string, read: ReadStatus) {
  const t = useT();
  const toast = useToast();
  const [file, setFile] = useState<UploadFile | null>(null);
  // Null while the field is untouched and follows the saved address.
  const [typed, setTyped] = useState<string | null>(null);
  const text = typed ?? savedUrl;
  const url = text.trim();
  const { percent, withUpload, giveUp } = useUpload();
  const note = usePageError();
  const outcome = { page: note, quiet: true };

  async function store(address: string | null) {
    await holdScreen(() => adminUpdateSettings({ [key]: address }));
    setFile(null);
    setTyped(null);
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
    text,
    previewUri: file?.uri ?? (url || savedUrl),
    changed: file !== null || url !== savedUrl,
    percent,
    giveUp,
    type: setTyped,
    pick(picked: UploadFile) {
      note.clear();
      setFile(picked);
    },
    dropFile: () => setFile(null),
    error: note.message,
    saving,
    removal,
  };
}
