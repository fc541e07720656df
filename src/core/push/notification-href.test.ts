import type { RoleGroup } from '@/core/navigation/role-groups';

import { notificationHref, routeForPush } from './notification-href';

test.each<[string, object, RoleGroup, string | null]>([
  ['order_claimed', { orderId: 'abc' }, 'org', '/org/orders/abc'],
  ['order_claimed', { orderId: 7 }, 'org', '/org/orders'],
  ['order_claimed', { orderId: 'abc' }, 'user', '/user/sell'],
  ['order_claimed', { href: '/news' }, 'ctr', null],
  ['course_content_ready', { courseId: '' }, 'user', '/bookings'],
  ['dispute_opened', { href: '/news' }, 'org', null],
  // Pupils have no wallet page, and collectors no history page either.
  ['order_credited', {}, 'child', null],
  ['order_credited', {}, 'collector', null],
  ['haul_order_completed', {}, 'child', '/child/history'],
  ['haul_order_completed', {}, 'collector', null],
  // An id cannot steer the route.
  ['news_published', { newsId: '../admin?x=1' }, 'user', '/news/..%2Fadmin%3Fx%3D1'],
  ['order_scheduled', { orderId: 'a/b#c' }, 'org', '/org/orders/a%2Fb%23c'],
  // A type without a rule follows its own link, but not into another role's pages.
  ['admin_broadcast', { href: '/ctr/active?x=1' }, 'ctr', '/ctr/active?x=1'],
  ['admin_broadcast', { href: '/ctr?x=1' }, 'user', null],
  ['admin_broadcast', { href: '//ctr/active' }, 'user', null],
  ['admin_broadcast', { href: '' }, 'user', null],
  ['constructor', { href: '/news/7' }, 'child', '/news/7'],
])('%s with %j leads %s to %s', (type, payload, group, route) => {
  expect(notificationHref(type, payload, group)).toBe(route);
});

test('a message without a route opens the feed', () => {
  expect(routeForPush({ type: 5 }, 'user')).toBe('/profile/notifications');
});
