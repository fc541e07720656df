import { href } from '@/core/outside-text';
import { roleGroupOf, type RoleGroup } from '@/core/navigation/role-groups';

/** The role groups that buy. */
export type ShopRole = Exclude<RoleGroup, 'collector'>;

export const SHOP_HREF_FOR_ROLE: Record<ShopRole, string> = {
  user: '/user/shop',
  org: '/org/shop',
  ctr: '/ctr/shop',
  child: '/child/shop',
};

export const CART_HREF_FOR_ROLE: Record<ShopRole, string> = {
  user: '/user/shop-cart',
  org: '/org/shop-cart',
  ctr: '/ctr/shop-cart',
  child: '/child/shop-cart',
};

export const ORDERS_HREF_FOR_ROLE: Record<ShopRole, string> = {
  user: '/user/orders',
  // "/org/orders" lists the organisation's pickups.
  org: '/org/shop-orders',
  ctr: '/ctr/orders',
  child: '/child/orders',
};

/** An order's receipt in the group of an account type. */
export function receiptHref(accountType: string | null | undefined, orderId: string): string {
  const group = roleGroupOf(accountType);
  return href(`/${group === 'collector' ? 'user' : group}/receipt/[orderId]`, { orderId });
}
