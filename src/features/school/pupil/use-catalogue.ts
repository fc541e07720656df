import { useMemo } from 'react';

import { useDeviceTree } from '@/domain/devices/queries';
import { useChildItems } from '@/domain/school/queries';

import { groupItems } from './item-groups';

export type Catalogue = ReturnType<typeof useCatalogue>;

/** All that a pupil may bring: the device tree, other electronics and the recyclables. */
export function useCatalogue() {
  const { items, loading, error, retry } = useChildItems();
  const tree = useDeviceTree();

  return useMemo(() => {
    const categories = tree.kids(null);
    const groups = groupItems(items, categories);
    const hasEWaste = categories.length > 0 || groups.electronics.length > 0;
    return { items, loading, error, retry, tree, categories, hasEWaste, ...groups };
  }, [items, loading, error, retry, tree]);
}
