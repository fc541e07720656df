import { useState } from 'react';

import { useStaffAction, usePageError, useUpload } from '@/admin/kit';
import { isKind, type UploadFile } from '@/admin/kit/uploads/upload-file';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import { useT } from '@/core/language/use-t';

import type { Slot } from './slots';

export function useImageSlot({ key, folder }: Slot, savedUrl: string) {
  const t = useT();
  const [file, setFile] = useState<UploadFile | null>(null);
  // Null while the field is untouched and follows the saved address.
  const [typed, setTyped] = useState<string | null>(null);
  const text = typed ?? savedUrl;
  const url = text.trim();

  const note = usePageError();
  const { percent, withUpload } = useUpload();

  async function store(address: string | null) {
    await adminUpdateSettings({ [key]: address });
    setFile(null);
    setTyped(null);
  }

  function check() {
    if (file) return isKind(file, 'image') ? null : 'Зөвхөн зураг файл оруулна уу.';
    return url ? null : 'Зураг сонгох эсвэл хаяг оруулна уу.';
  }

  const inNote = { page: note, quiet: true };
  const saving = useStaffAction(
    () => withUpload(async (upload) => store(file ? (await upload(file, folder)).url : url)),
    { ...inNote, check, done: t('Зураг шинэчлэгдлээ.'), failed: 'Хадгалахад алдаа гарлаа.' },
  );
  const removing = useStaffAction(() => store(null), {
    ...inNote,
    done: t('Зураг устлаа.'),
    failed: 'Устгахад алдаа гарлаа.',
  });

  return {
    file,
    text,
    previewUri: file?.uri ?? (url || savedUrl),
    changed: file !== null || url !== savedUrl,
    /** A save and a removal exclude each other. */
    busy: saving.busy || removing.busy,
    percent,
    error: note.message,
    type: setTyped,
    pick(picked: UploadFile) {
      note.clear();
      setFile(picked);
    },
    dropFile: () => setFile(null),
    save: () => saving.run(),
    clear: () => removing.run(),
  };
}
