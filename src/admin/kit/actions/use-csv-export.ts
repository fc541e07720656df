import type { ReadStatus } from '@/core/backend/live';
import { copyText } from '@/core/device/clipboard';
import { useT } from '@/core/language/use-t';

import { useStaffAction } from './use-staff-action';

/** Tells a spreadsheet that the text is UTF-8. */
const BYTE_ORDER_MARK = '\uFEFF';

/**
 * The press that copies a page's rows as CSV. `toText` reads them anew, since a colleague may have
 * decided on some. Nothing is copied if that fails.
 */
export function useCsvExport({ confirmed }: ReadStatus, toText: () => Promise<string>) {
  const t = useT();
  const failed = 'Хуулахад алдаа гарлаа.';

  async function copy() {
    if (!confirmed) throw new Error(failed);
    await copyText(BYTE_ORDER_MARK + (await toText()));
  }
  const { run } = useStaffAction(copy, { done: t('CSV хуулагдлаа'), failed });
  return () => void run();
}
