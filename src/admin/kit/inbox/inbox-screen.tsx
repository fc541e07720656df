import { Text } from 'react-native';

import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { TONES } from '@/design-system/theme';

import { OptionChips, type ChipOption } from '../controls/option-chips';
import { ACard } from '../display/a-card';
import { AdminListScreen } from '../frame/admin-list-screen';
import { figure, readFailure } from '../lists/read-state';
import type { ListProps } from '../lists/rows-card';
import { useMatches, useSearch, type SearchTexts } from '../lists/use-search';
import { TEXT } from '../text';
import { ALL } from './status-chips';
import { useStatusFilter } from './use-status-filter';

interface InboxScreenProps<Row> extends Pick<ListProps<Row>, 'keyOf' | 'renderRow'> {
  title: string;
  subtitle: string;
  list: ReadStatus & { rows: readonly Row[] };
  /** The chips that follow "all". */
  statuses: readonly ChipOption<string>[];
  searchPlaceholder: string;
  searchTexts: SearchTexts<Row>;
  /** The failure of an action. */
  error: string | null;
  empty: string;
  noMatch: string;
}

/** A page of what members have sent in: a card for each, filtered by status and searchable. */
export function InboxScreen<Row extends { status: string }>({
  list,
  statuses,
  searchPlaceholder,
  searchTexts,
  error,
  empty,
  noMatch,
  ...screen
}: InboxScreenProps<Row>) {
  const t = useT();
  const search = useSearch(searchPlaceholder);
  const filter = useStatusFilter(list.rows);
  const shown = useMatches(filter.rows, search, searchTexts);
  // Rows that a read keeps through its failure stay listed, with the failure above them.
  const hasRows = list.rows.length > 0;

  return (
    <AdminListScreen
      {...screen}
      separate
      search={search}
      header={
        <>
          <ErrorCard message={hasRows ? readFailure(list, t) : null} />
          <ErrorCard message={error} />
          <OptionChips
            scroll
            tinted
            accent={TONES.green}
            options={[ALL, ...statuses]}
            value={filter.chosen}
            onChange={filter.choose}
            countOf={(chip) => figure(list, filter.countOf(chip))}
          />
        </>
      }
      read={hasRows ? undefined : list}
      rows={shown}
      empty={hasRows ? noMatch : empty}
    />
  );
}

function ErrorCard({ message }: { message: string | null }) {
  if (!message) return null;

  return (
    <ACard pad={14} role="alert" aria-live="polite">
      <Text style={TEXT.error}>{message}</Text>
    </ACard>
  );
}
