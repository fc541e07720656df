import { seededOrderId } from '../../dev-backend/seed/orders/ids';
import type { App } from './app';

export type Story = Parameters<typeof seededOrderId>[0];

/** A seeded order's document. */
export const pathOf = (story: Story) => `pickupOrders/${seededOrderId(story)}`;

/** A seeded order's card among a buying point's active orders, or in its planner. */
export const cardOf = (app: App, story: Story) =>
  app.role('group', `Захиалга #${seededOrderId(story).slice(0, 5)}`);
