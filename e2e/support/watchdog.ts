import type { BrowserContext } from '@playwright/test';

import { config } from '../../dev-backend/engine/config';

const LOCAL = /^(https?:\/\/(localhost|127\.0\.0\.1)[:/]|blob:|data:|about:)/;

const HARMLESS_ERRORS = [
  // The backend has been cut off on purpose.
  /blocked by CORS policy|Could not reach Cloud Firestore backend/,
];

/** The SDK's own test of the network after a failure. Like any outside name, it never resolves. */
const SDK_NETWORK_TEST = 'https://www.google.com/images/cleardot.gif';

/** Collects what must never happen in a journey, and the links that the app hands to other apps. */
export class Watchdog {
  readonly links: string[] = [];
  private readonly seen: string[] = [];
  private readonly expected: RegExp[] = [...HARMLESS_ERRORS];

  expect(error: RegExp) {
    this.expected.push(error);
  }

  problems() {
    return this.seen.filter((problem) => !this.expected.some((error) => error.test(problem)));
  }

  async watch(context: BrowserContext) {
    context.on('weberror', (event) => {
      const { message, stack } = event.error();
      this.seen.push(`Uncaught error: ${message}\n${stack}`);
    });
    context.on('console', (message) => {
      if (message.type() !== 'error') return;
      const { url } = message.location();
      if (url.startsWith(config.origin) || url.startsWith(SDK_NETWORK_TEST)) return;
      this.seen.push(`Console error: ${message.text()}`);
    });
    context.on('request', (request) => {
      const url = request.url();
      if (LOCAL.test(url) || url.startsWith(SDK_NETWORK_TEST)) return;
      this.seen.push(`Left the machine: ${url}`);
    });

    // A development bundle that finds no bundler to listen to restarts when it loads more code.
    await context.routeWebSocket(/^ws:\/\/localhost/, () => {});

    await context.exposeFunction('reportLink', (url: string) => this.links.push(url));
    await context.addInitScript(`{
      const staysHere = (url) => ${LOCAL}.test(new URL(url, location.href).href);
      const open = window.open;
      window.open = (url, ...rest) => (staysHere(url) ? open(url, ...rest) : (reportLink(String(url)), null));
      navigation.addEventListener('navigate', (event) => {
        if (staysHere(event.destination.url)) return;
        event.preventDefault();
        reportLink(event.destination.url);
      });
    }`);
  }
}
