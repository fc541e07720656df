import { useNav } from '@/core/navigation/use-nav';
import { useChromeRole } from '@/design-system/theme';
import { orgOrderHref } from '@/domain/orders/links';

/** What opens the order behind a transaction. Only an organisation has a page for its orders. */
export function useOrderLink(orderId: string | undefined): (() => void) | undefined {
  const { go } = useNav();
  const isOrg = useChromeRole() === 'org';
  return isOrg && orderId ? () => go(orgOrderHref(orderId)) : undefined;
}
