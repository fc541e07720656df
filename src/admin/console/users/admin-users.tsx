import { useMemo, useState } from 'react';

import { AdminListScreen, useMatches, useSearch } from '@/admin/kit';
import { countLine } from '@/admin/shared/count-line';
import { PlanDialog } from '@/admin/shared/plans/plan-dialog';
import { useT } from '@/core/language/use-t';

import { matchesAddress, type Area } from './areas';
import { useUserList, type UserFilter } from './queries';
import { useUserSheet } from './use-user-sheet';
import { UserDialogs } from './user-dialogs';
import { UserFilters } from './user-filters';
import { UserRow } from './user-row';
import { UserSheet } from './user-sheet';
import { userSearchTexts } from './user-texts';

/** The accounts, narrowed by kind, address and text, with all that staff can do to one. */
export function AdminUsers() {
  const t = useT();
  const [filter, setFilter] = useState<UserFilter>('all');
  const [area, setArea] = useState<Area>({});
  const search = useSearch(t('Нэр, и-мэйл, утас, UID…'));
  const list = useUserList(filter);
  const sheet = useUserSheet(list);

  const { rows } = list;
  const inArea = useMemo(() => rows.filter((row) => matchesAddress(row, area)), [rows, area]);
  const shown = useMatches(inArea, search, userSearchTexts);

  function emptyText() {
    if (rows.length === 0) return t('Хэрэглэгч олдсонгүй.');
    if (!search.query) return t('Энэ хаягт бүртгэлтэй хэрэглэгч алга.');
    return `“${search.value.trim()}”${t('-д тохирох хэрэглэгч алга.')}`;
  }

  return (
    <AdminListScreen
      title={t('Хэрэглэгчид')}
      subtitle={countLine(t, list, {
        shown: shown.length,
        of: search.query || area.aimag ? rows.length : undefined,
        noun: t('хэрэглэгч'),
      })}
      search={search}
      header={
        <UserFilters
          accounts={rows}
          filter={filter}
          onFilter={setFilter}
          area={area}
          onArea={setArea}
        />
      }
      read={list}
      rows={shown}
      keyOf={({ uid, archive }) => archive?.archiveId ?? uid}
      renderRow={(user) => (
        <UserRow
          user={user}
          onOpen={sheet.open}
          onSuspend={sheet.actions.suspend.open}
          onRestore={sheet.actions.restore.open}
        />
      )}
      empty={emptyText()}
    >
      {sheet.user ? <UserSheet user={sheet.user} sheet={sheet} /> : null}
      <UserDialogs actions={sheet.actions} />
      <PlanDialog dialog={sheet.planDialog} />
    </AdminListScreen>
  );
}
