import type { App } from './app';

/** The card of a request in its requester's list. */
export function requestCard(app: App, title: string) {
  const card = app.role('group', title);
  return {
    card,
    button: (name: string) => card.getByRole('button', { name, exact: true }),
  };
}
