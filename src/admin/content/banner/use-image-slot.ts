import { useState } from 'react';

import { useOutcome, usePageError, useUpload } from '@/admin/kit';
import { isKind, type UploadFile } from '@/admin/kit/uploads/upload-file';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';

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
  const inNote = { page: note, quiet: true };
  const saving = useOutcome({
    ...inNote,
    done: t('Зураг шинэчлэгдлээ.'),
    failed: t('Хадгалахад алдаа гарлаа.'),
  });
  const removing = useOutcome({
    ...inNote,
    done: t('Зураг устлаа.'),
    failed: t('Устгахад алдаа гарлаа.'),
  });

  async function store(address: string | null) {
    await adminUpdateSettings({ [key]: address });
    setFile(null);
    setTyped(null);
  }

  function save() {
    if (file && !isKind(file, 'image')) return note.show(t('Зөвхөн зураг файл оруулна уу.'));
    if (!file && !url) return note.show(t('Зураг сонгох эсвэл хаяг оруулна уу.'));
    return saving.attempt(() =>
      withUpload(async (upload) => store(file ? (await upload(file, folder)).url : url)),
    );
  }

  // One action runs both, so that a save and a removal never overlap.
  const task = useAction(async (work: () => unknown) => work());

  return {
    file,
    text,
    previewUri: file?.uri ?? (url || savedUrl),
    changed: file !== null || url !== savedUrl,
    busy: task.busy,
    percent,
    error: note.message,
    type: setTyped,
    pick(picked: UploadFile) {
      note.clear();
      setFile(picked);
    },
    dropFile: () => setFile(null),
    save: () => task.run(save),
    clear: () => task.run(() => removing.attempt(() => store(null))),
  };
}
