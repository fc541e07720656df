import type { App } from './app';

/** Starts the app on a page of the staff console, in English. */
export const openConsole = (app: App, path = '/admin') =>
  app.signIn('admin', path, { language: 'en' });
