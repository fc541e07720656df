import { expect } from '@playwright/test';

import type { App } from './app';

/** What every page says as long as its lists may be old. */
export const OFFLINE = 'You are offline. New information will not arrive.';

/** Starts the app on a page of the staff console, in English. */
export const openConsole = (app: App, path = '/admin') =>
  app.signIn('admin', path, { language: 'en' });

/** Waits until each card or row with one of these labels shows its figure. */
export async function seesFigures(app: App, figures: Record<string, string | number>) {
  for (const [label, value] of Object.entries(figures)) {
    await expect(app.role('group', label).getByText(String(value), { exact: true })).toBeVisible();
  }
}

/** The row of a list that holds this text. */
export const rowWith = (app: App, text: string | RegExp) =>
  app.role('listitem').filter({ hasText: text });

/** A button of the row that holds this text. */
export const rowButton = (app: App, text: string | RegExp, name: string) =>
  rowWith(app, text).getByRole('button', { name, exact: true });

/** Presses a button and returns the dialog that it opens, which takes input only once it has faded in. */
export async function openDialog(app: App, button: string, title = button) {
  await app.press(button);
  const dialog = app.role('dialog', title);
  await expect(dialog).toBeVisible();
  return dialog;
}

/** Goes to a page by the console's menu. */
export async function choose(app: App, item: string) {
  await app.press('Menu');
  await app.answer(item, 'Menu');
  await expect(app.role('dialog')).toHaveCount(0);
}

/** Closes the open page and opens this one afresh, while whatever was started goes on. */
export async function reopen(app: App, item: string) {
  await choose(app, 'Dashboard');
  await choose(app, item);
}
