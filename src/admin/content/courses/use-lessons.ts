import { useEffect, useEffectEvent, useState } from 'react';

import type { UploadFile } from '@/admin/kit/uploads/upload-file';

import type { WholeLesson } from './calls';
import type { CourseDraft } from './course-rules';
import { moved, newLesson, patched, withSources } from './lesson-rules';
import { useLessonSources } from './queries';
import type { CourseEditor } from './use-course-editor';

/**
 * Edits the lessons of the open form. Every change applies to the list as it is by then, so a slow
 * upload or read undoes nothing that was typed meanwhile.
 */
export function useLessons({ form, values, set, runUpload, percent, cancel }: CourseEditor) {
  const [expandedId, setExpandedId] = useState<string | null>(null);
  const [uploadingId, setUploadingId] = useState<string | null>(null);

  const sources = useLessonSources(form && !values.sourcesReady ? form.id : null);
  /** The draft's lessons, whole as soon as their sources have arrived. */
  const whole = ({ lessons, sourcesReady }: CourseDraft) =>
    sourcesReady || !sources.confirmed
      ? { lessons, sourcesReady }
      : { lessons: withSources(lessons, sources.rows), sourcesReady: true };
  const { lessons, sourcesReady } = whole(values);

  // What was changed before that is made whole too. Unchanged lessons are not saved.
  const lacksSources = form?.edits.lessons !== undefined && sourcesReady && !values.sourcesReady;
  const complete = useEffectEvent(() => set(whole));
  useEffect(() => {
    if (lacksSources) complete();
  }, [lacksSources]);

  const change = (next: (current: typeof lessons) => typeof lessons) =>
    set((draft) => {
      const current = whole(draft);
      return { ...current, lessons: next(current.lessons) };
    });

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
    reloadSources: sources.refresh,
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
