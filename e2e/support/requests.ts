import { dayFromToday } from '../../dev-backend/engine/clock';
import { MN_WEEKDAYS } from '../../src/core/format/dates';
import type { App } from './app';

/** How the app names the day after tomorrow. Unlike today's, its times are all still to come. */
export const dayAfterTomorrow = () => `${MN_WEEKDAYS[new Date(dayFromToday(2)).getUTCDay()]}`;

/** The card of a request in its requester's list. */
export function requestCard(app: App, title: string) {
  const card = app.role('group', title);
  return {
    card,
    button: (name: string) => card.getByRole('button', { name, exact: true }),
  };
}
