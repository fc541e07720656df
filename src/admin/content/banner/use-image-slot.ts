import { useState } from 'react';

import { useUpload } from '@/admin/kit';
import { isKind, type UploadFile } from '@/admin/kit/uploads/upload-file';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';

import type { Slot } from './slots';

export function useImageSlot({ key, folder }: Slot, savedUrl: string) {
  const t = useT();
  const toast = useToast();
  const [file, setFile] = useState<UploadFile | null>(null);
  // Null while the field is untouched and follows the saved address.
  const [typed, setTyped] = useState<string | null>(null);
  const text = typed ?? savedUrl;
  const url = text.trim();

  const { percent, withUpload } = useUpload();

  async function store(address: string | null) {
    await adminUpdateSettings({ [key]: address });
    setFile(null);
    setTyped(null);
    toast.success(address ? t('Зураг шинэчлэгдлээ.') : t('Зураг устлаа.'));
  }

  async function save() {
    if (file && !isKind(file, 'image')) throw new Error('Зөвхөн зураг файл оруулна уу.');
    if (!file && !url) throw new Error('Зураг сонгох эсвэл хаяг оруулна уу.');
    await withUpload(async (upload) => store(file ? (await upload(file, folder)).url : url));
  }

  const saving = useAction(save, 'Хадгалахад алдаа гарлаа.', { hold: true });
  const removing = useAction(() => store(null), 'Устгахад алдаа гарлаа.', {
    hold: true,
  });
  const clearError = () => [saving, removing].forEach(({ setError }) => setError(null));

  function start({ run }: typeof saving) {
    clearError();
    void run();
  }

  return {
    file,
    text,
    previewUri: file?.uri ?? (url || savedUrl),
    changed: file !== null || url !== savedUrl,
    busy: saving.busy || removing.busy,
    percent,
    error: saving.error ?? removing.error,
    type: setTyped,
    pick(picked: UploadFile) {
      clearError();
      setFile(picked);
    },
    dropFile: () => setFile(null),
    save: () => start(saving),
    clear: () => start(removing),
  };
}
