import { figure } from '@/admin/kit';
import type { ReadStatus } from '@/core/backend/live';
import type { Translate } from '@/core/language/translate';

interface Count {
  shown: number;
  /** How many were loaded; given only while the list is narrowed. */
  of: number | undefined;
  noun: string;
}

/** The subtitle of a list that can be narrowed: "120 багц", or "3 / 120 багц". */
export function countLine(t: Translate, read: ReadStatus, { shown, of, noun }: Count): string {
  if (read.loading) return t('Уншиж байна…');
  return `${figure(read, of === undefined ? shown : `${shown} / ${of}`)} ${noun}`;
}
