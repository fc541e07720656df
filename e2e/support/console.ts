import type { App } from './app';

/** A button of the list's row that holds this text. */
export const rowButton = (app: App, text: string | RegExp, name: string) =>
  app.role('listitem').filter({ hasText: text }).getByRole('button', { name, exact: true });

/** Starts the app on a page of the staff console, in English. */
export const openConsole = (app: App, path = '/admin') =>
  app.signIn('admin', path, { language: 'en' });
