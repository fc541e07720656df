import type { App } from './app';

/** The card of a request in its requester's list. */
export function requestCard(app: App, title: string) {
  const card = app.role('group', title);
  return {
    card,
    button: (name: string) => card.getByRole('button', { name, exact: true }),
  };
}

/** Presses a button of the dialog or sheet with this title. */
export function answer(app: App, title: string, choice: string) {
  return app.role('dialog', title).getByRole('button', { name: choice, exact: true }).click();
}
