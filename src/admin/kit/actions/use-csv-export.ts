import type { ReadStatus } from '@/core/backend/live';
import { copyText } from '@/core/device/clipboard';
import { useT } from '@/core/language/use-t';
import { useToast } from '@/design-system';

import { toCsv, type CsvColumns } from '../format/csv';

/** Tells a spreadsheet that the text is UTF-8. */
const BYTE_ORDER_MARK = '\uFEFF';

/** The press that copies the rows as CSV. Rows that the server has not confirmed are not copied. */
export function useCsvExport<Row>(
  read: ReadStatus,
  columns: CsvColumns<Row>,
  rows: readonly Row[],
) {
  const t = useT();
  const toast = useToast();
  const refuse = () => toast.error(t('Хуулахад алдаа гарлаа.'));

  return () => {
    if (!read.confirmed) return refuse();
    copyText(BYTE_ORDER_MARK + toCsv(columns, rows)).then(
      () => toast.success(t('CSV хуулагдлаа')),
      refuse,
    );
  };
}
