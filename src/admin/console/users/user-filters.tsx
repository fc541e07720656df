import { memo } from 'react';

import { OptionChips } from '@/admin/kit';
import type { Account } from '@/admin/shared/account-record';

import { AreaSelects } from './area-selects';
import type { Area } from './areas';
import { USER_FILTERS, type UserFilter } from './queries';

interface UserFiltersProps {
  accounts: readonly Account[];
  filter: UserFilter;
  onFilter: (filter: UserFilter) => void;
  area: Area;
  onArea: (area: Area) => void;
}

/** The choice of a kind and an address, which typing in the search does not render again. */
export const UserFilters = memo(function UserFilters({
  accounts,
  filter,
  onFilter,
  area,
  onArea,
}: UserFiltersProps) {
  return (
    <>
      <OptionChips options={USER_FILTERS} value={filter} onChange={onFilter} />
      <AreaSelects accounts={accounts} area={area} onChange={onArea} />
    </>
  );
});
