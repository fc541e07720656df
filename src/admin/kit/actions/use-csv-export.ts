import { copyText } from '@/core/device/clipboard';
import { useT } from '@/core/language/use-t';

import { useStaffAction } from './use-staff-action';

/** Tells a spreadsheet that the text is UTF-8. */
const BYTE_ORDER_MARK = '\uFEFF';

/**
 * The press that copies rows as CSV. `toText` reads them from the server, since the page's own may
 * have been decided on by a colleague. Nothing is copied if that fails.
 */
export function useCsvExport(toText: () => Promise<string>) {
  const t = useT();
  const { run } = useStaffAction(async () => copyText(BYTE_ORDER_MARK + (await toText())), {
    done: t('CSV хуулагдлаа'),
    failed: 'Хуулахад алдаа гарлаа.',
  });
  return () => void run();
}
