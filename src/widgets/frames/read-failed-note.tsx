import { useT } from '@/core/language/use-t';

import { ShellEmptyState } from './shell-empty-state';

/** The line in place of a section whose read has failed, where `ErrorState` would not fit. */
export function ReadFailedNote() {
  const t = useT();
  return <ShellEmptyState text={t('Уншихад алдаа гарлаа. Дахин оролдоно уу.')} />;
}
