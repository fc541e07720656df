import { Text } from 'react-native';

import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { StatusPill } from '@/design-system';
import { font, TOKENS } from '@/design-system/theme';
import type { HistoryRow } from '@/domain/settlement/history';
import { settlementStatusLook } from '@/domain/settlement/status';

/** A status that this version of the app does not know shows as a grey dash. */
export function RowStatus({ row }: { row: HistoryRow }) {
  const t = useT();
  const look = settlementStatusLook(row.status);
  return <StatusPill tone={look?.tone ?? 'neutral'}>{look ? t(look.label) : '—'}</StatusPill>;
}

/** Green for the side that the money goes to. */
export function RowAmount({ row, size }: { row: HistoryRow; size: number }) {
  const color = row.direction === 'received' ? TOKENS.green : TOKENS.ink;
  return <Text style={font(size, '700', color)}>{fmtMnt(row.totalMnt)}</Text>;
}
