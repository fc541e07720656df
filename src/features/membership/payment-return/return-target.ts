/** A browser reads a backslash as a slash and skips tabs and line breaks: all can spell another host. */
const isInAppPath = (path: string) => /^\/(?!\/)/.test(path) && !/[\\\p{Cc}]/u.test(path);

/** Where a payment return link leads. Anyone can write such a link, so it never leads out of the app. */
export function returnTarget(next: string | undefined, status: string | undefined): string {
  return status !== 'cancel' && next !== undefined && isInAppPath(next) ? next : '/';
}
