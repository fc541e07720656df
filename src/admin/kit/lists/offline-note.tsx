import { NO_CONNECTION } from '@/core/backend/failure';
import { isAnswered, type ReadStatus } from '@/core/backend/live';
import { useOnline } from '@/core/connectivity';
import { useT } from '@/core/language/use-t';
import { ErrorNote } from '@/design-system';

/** Says why a page's buttons are disabled while it shows only what it remembers. */
export function OfflineNote({ read }: { read: ReadStatus }) {
  const t = useT();
  // Online, a remembered answer lasts a moment only, and the note would flash.
  const offline = !useOnline() && isAnswered(read) && !read.confirmed;
  return offline ? <ErrorNote>{t(NO_CONNECTION)}</ErrorNote> : null;
}
