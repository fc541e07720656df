import { isAnswered, type ReadStatus } from '@/core/backend/live';
import { useOnline } from '@/core/connectivity';
import { useT } from '@/core/language/use-t';
import { ErrorNote } from '@/design-system';

import { UNCONFIRMED } from '../actions/use-outcome';

/** Says why a page's buttons are disabled while it shows only what it remembers. */
export function OfflineNote({ read }: { read: ReadStatus }) {
  const t = useT();
  // Online, a remembered answer lasts a moment only, and the note would flash.
  const offline = !useOnline() && isAnswered(read) && !read.confirmed;
  return offline ? <ErrorNote>{t(UNCONFIRMED)}</ErrorNote> : null;
}
