import { useState } from 'react';

import type { UploadFile } from '@/admin/kit/uploads/upload-file';

import type { WholeLesson } from './calls';
import { moved, newLesson, patched } from './lesson-rules';
import type { CourseEditor } from './use-course-editor';

/** Edits the lessons of the open form. */
export function useLessons(editor: CourseEditor) {
  const { form, values, set, runUpload, percent, cancel, reloadSources } = editor;
  const { lessons, sourcesReady } = values;
  const [expandedId, setExpandedId] = useState<string | null>(null);
  const [uploadingId, setUploadingId] = useState<string | null>(null);

  const change = (next: (current: typeof lessons) => typeof lessons) =>
    set((draft) => ({ lessons: next(draft.lessons) }));

  const patch = (id: string, fields: Partial<WholeLesson>) =>
    change((current) => patched(current, id, fields));

  function addLesson() {
    const lesson = newLesson();
    change((current) => [...current, lesson]);
    setExpandedId(lesson.id);
  }

  async function uploadVideo(lessonId: string, file: UploadFile) {
    setUploadingId(lessonId);
    await runUpload(async ({ id, upload }) => {
      const { url, publicId } = await upload(file, `courses/${id}/lessons`, { kind: 'video' });
      const length = file.durationMs ? { durationSec: Math.round(file.durationMs / 1000) } : {};
      patch(lessonId, { videoUrl: url, videoPublicId: publicId, ...length });
    }, 'Видео хуулахад алдаа гарлаа.');
    setUploadingId(null);
  }

  return {
    lessons,
    sourcesReady,
    reloadSources,
    busy: Boolean(form?.running),
    /** How much of a lesson's video is up; null while none is on its way. */
    percentOf: (id: string) => (id === uploadingId ? percent : null),
    giveUp: cancel,
    expandedId,
    toggle: (id: string) => setExpandedId(id === expandedId ? null : id),
    addLesson,
    patch,
    move: (id: string, step: -1 | 1) => change((current) => moved(current, id, step)),
    remove: (id: string) => change((current) => current.filter((lesson) => lesson.id !== id)),
    uploadVideo,
  };
}

export type LessonsState = ReturnType<typeof useLessons>;
