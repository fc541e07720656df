import { textOrNone } from '@/admin/kit/format/field-texts';
import { byOrder } from '@/core/format/collator';
import { dotted } from '@/core/format/join';
import type { Translate } from '@/core/language/translate';
import type { Lesson, LessonSource } from '@/domain/courses/records';

import type { WholeLesson } from './calls';

type Lessons = readonly WholeLesson[];

export function newLesson(): WholeLesson {
  const id = `l${Date.now().toString(36)}${Math.random().toString(36).slice(2, 8)}`;
  return { id, title: '', materials: [] };
}

/** The stored lessons in their order, with their videos and handouts as far as those are read. */
export function wholeLessons(
  stored: readonly Lesson[],
  sources: readonly LessonSource[] = [],
): WholeLesson[] {
  return [...stored].sort(byOrder).map(({ order: _, ...lesson }) => {
    const source = sources.find(({ id }) => id === lesson.id);
    return { ...lesson, materials: [], ...source };
  });
}

export function patched(lessons: Lessons, id: string, patch: Partial<WholeLesson>): WholeLesson[] {
  return lessons.map((lesson) => (lesson.id === id ? { ...lesson, ...patch } : lesson));
}

/** Swaps a lesson with its neighbour, if it has one on that side. */
export function moved(lessons: Lessons, id: string, step: -1 | 1): Lessons {
  const index = lessons.findIndex((lesson) => lesson.id === id);
  const [lesson, neighbour] = [lessons[index], lessons[index + step]];
  if (!lesson || !neighbour) return lessons;
  return lessons.map((one) => (one === lesson ? neighbour : one === neighbour ? lesson : one));
}

export function lessonToSend(lesson: WholeLesson, t: Translate): WholeLesson {
  return {
    ...lesson,
    title: lesson.title.trim() || t('Хичээл'),
    description: textOrNone(lesson.description ?? ''),
    videoUrl: lesson.videoUrl || undefined,
    videoPublicId: lesson.videoPublicId || undefined,
  };
}

/** "видео байна · 2 материал · 5 мин" */
export function lessonMeta({ videoUrl, materials, durationSec = 0 }: WholeLesson, t: Translate) {
  return dotted(
    t(videoUrl ? 'видео байна' : 'видеогүй'),
    materials.length > 0 && `${materials.length} ${t('материал', materials.length)}`,
    durationSec > 0 && `${Math.round(durationSec / 60)} ${t('мин')}`,
  );
}
