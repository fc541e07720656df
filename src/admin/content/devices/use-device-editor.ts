import { useEditor, useStaffAction } from '@/admin/kit';
import type { UploadFile } from '@/admin/kit/uploads/upload-file';
import { useT } from '@/core/language/use-t';
import { useToast } from '@/design-system';

import { adminDeleteDeviceNode, adminSeedDeviceNodes, adminUpsertDeviceNode } from './calls';
import { BLANK_NODE, draftOf, draftProblem, upsertOf } from './node-draft';
import { useAllDeviceNodes } from './queries';

/** The nodes of the tree, their form, and the other changes that staff can make. */
export function useDeviceEditor() {
  const t = useT();
  const toast = useToast();

  const editor = useEditor({
    ...useAllDeviceNodes(),
    blank: BLANK_NODE,
    valuesOf: draftOf,
    check: draftProblem,
    loud: true,
    save: () => (draft, live) => adminUpsertDeviceNode(upsertOf(draft, live?.nodeId ?? null)),
    saved: t('Хадгаллаа'),
    failed: { upload: 'Зураг ачаалахад алдаа гарлаа.' },
    removal: {
      offers: ({ active }) => active,
      act: ({ nodeId }) => adminDeleteDeviceNode({ nodeId }),
      done: t('Идэвхгүй боллоо'),
      failed: 'Алдаа гарлаа.',
    },
  });

  async function addStarterTree() {
    const { count } = await adminSeedDeviceNodes({});
    toast.success(`${count} ${t('ангилал нэмэгдлээ', count)}`);
  }
  const seeding = useStaffAction(addStarterTree, { failed: 'Нэмэхэд алдаа гарлаа.' });

  const uploadImage = (file: UploadFile) =>
    editor.runUpload(async ({ upload }) => {
      const { url, publicId } = await upload(file, 'devices');
      editor.set({ imageUrl: url, imagePublicId: publicId });
      toast.success(t('Зураг ачаалагдлаа'));
    });

  return {
    editor,
    uploadImage,
    seed: () => void seeding.run(),
  };
}

export type DeviceEditor = ReturnType<typeof useDeviceEditor>;
