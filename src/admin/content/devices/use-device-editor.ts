import { useEditor, useLastingStaffAction, useRemoval } from '@/admin/kit';
import type { UploadFile } from '@/admin/kit/uploads/upload-file';
import { useT } from '@/core/language/use-t';
import { useToast } from '@/design-system';

import { adminDeleteDeviceNode, adminSeedDeviceNodes, adminUpsertDeviceNode } from './calls';
import { BLANK_NODE, draftOf, draftProblem, upsertOf } from './node-draft';
import { nodeWrites, useAllDeviceNodes } from './queries';

/** The nodes of the tree, their form, and the other changes that staff can make. */
export function useDeviceEditor() {
  const t = useT();
  const toast = useToast();

  const editor = useEditor({
    list: useAllDeviceNodes(),
    idOf: ({ nodeId }) => nodeId,
    writes: nodeWrites,
    blank: BLANK_NODE,
    valuesOf: draftOf,
    check: draftProblem,
    save: (draft, { stored, write }) =>
      write(() => adminUpsertDeviceNode(upsertOf(draft, stored?.nodeId ?? null))),
    saved: t('Хадгаллаа'),
    addition: {
      matches: (node, { name, parentId }) =>
        node.name === name.trim() && (node.parentId ?? null) === parentId,
      done: t('Хадгаллаа'),
    },
    failed: { upload: 'Зураг ачаалахад алдаа гарлаа.' },
  });

  const removal = useRemoval(editor, {
    offers: ({ active }) => active,
    act: ({ nodeId }) => adminDeleteDeviceNode({ nodeId }),
    done: t('Идэвхгүй боллоо'),
    failed: 'Алдаа гарлаа.',
  });

  async function addStarterTree() {
    const { count } = await adminSeedDeviceNodes({});
    toast.success(`${count} ${t('ангилал нэмэгдлээ', count)}`);
  }
  const seeding = useLastingStaffAction('starter-tree', addStarterTree, {
    failed: 'Нэмэхэд алдаа гарлаа.',
  });

  function save() {
    const problem = draftProblem(editor.values);
    if (problem) toast.error(t(problem));
    else editor.submit();
  }

  function uploadImage(file: UploadFile) {
    editor.runUpload(async ({ upload }) => {
      const { url, publicId } = await upload(file, 'devices');
      editor.set({ imageUrl: url, imagePublicId: publicId });
      toast.success(t('Зураг ачаалагдлаа'));
    });
  }

  return {
    editor,
    removal,
    save,
    uploadImage,
    seed: () => void seeding.run(),
    /** A save and the sample tree exclude each other. */
    writing: seeding.busy || editor.form?.running === 'save',
  };
}

export type DeviceEditor = ReturnType<typeof useDeviceEditor>;
