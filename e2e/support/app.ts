import { writeFile } from 'node:fs/promises';

import { expect, test, type BrowserContext, type Locator, type Page } from '@playwright/test';
import { toBuffer } from 'qrcode';

import { control } from '../../dev-backend/control';
import { uidOf, type Who } from '../../dev-backend/seed/accounts';
import { BLANK_PATH } from './app-server';
import { guardCamera } from './camera';
import { deviceEntries, sessionEntry, type DeviceOptions } from './device-storage';
import type { Watchdog } from './watchdog';

type Name = string | RegExp;
type Role = Parameters<Page['getByRole']>[0];
type Photo = { name?: string; mimeType?: string; bytes?: number };

function store(page: Page, entries: Record<string, string>) {
  return page.evaluate((items) => {
    Object.entries(items).forEach(([key, value]) => localStorage.setItem(key, value));
  }, entries);
}

/** One phone with the app on it. A name given as text must match in full. */
export class App {
  static async on(context: BrowserContext, watchdog: Watchdog) {
    await Promise.all([watchdog.watch(context), guardCamera(context)]);
    return new App(await context.newPage(), watchdog);
  }

  private constructor(
    readonly page: Page,
    private readonly watchdog: Watchdog,
  ) {}

  /** Starts the app at a route, already signed in. */
  signIn(who: Who, path = '/', options: DeviceOptions = {}) {
    return this.launch(path, { ...sessionEntry(uidOf(who)), ...deviceEntries(options) });
  }

  /** Starts the app at a route, signed out. */
  open(path = '/', options: DeviceOptions = {}) {
    return this.launch(path, deviceEntries(options));
  }

  /** Starts the app again with what the device holds, at a route or where it was. */
  async restart(path?: string) {
    await (path ? this.page.goto(path) : this.page.reload());
  }

  /** Hands the running app, with all that it holds in memory, to another account. */
  async switchTo(who: Who) {
    // The SDK follows a sign-in that another tab stores.
    const tab = await this.page.context().newPage();
    await tab.goto(BLANK_PATH);
    await store(tab, sessionEntry(uidOf(who)));
    await tab.close();
  }

  /** Ages the stored token, as an hour with the app closed does. It counts from the next start. */
  expireToken() {
    return this.page.evaluate(() => {
      for (const [key, value] of Object.entries<string>(localStorage)) {
        localStorage.setItem(key, value.replace(/"expirationTime":\d+/, '"expirationTime":1'));
      }
    });
  }

  /** Cuts the backend off until the returned function is called, and skips the time to notice it. */
  async loseConnection() {
    const { clock } = this.page;
    await clock.install();
    const reconnect = control.cutConnection();

    // The database SDK tries to revive its channel for some 20 seconds, then asks for a new one.
    let noticed = false;
    this.page.on('request', (request) => {
      noticed ||= /Listen\/channel\?(?!.*&SID=)/.test(request.url());
    });
    await expect(async () => {
      await clock.fastForward(5000);
      expect(noticed).toBe(true);
    }).toPass({ intervals: [200] });
    return reconnect;
  }

  role(role: Role, name?: Name): Locator {
    return this.page.getByRole(role, { name, exact: true });
  }

  button(name: Name) {
    return this.role('button', name);
  }

  /** An input, by its accessible name or its placeholder. */
  field(name: Name) {
    const byPlaceholder = this.page.getByPlaceholder(name, { exact: true });
    return this.role('textbox', name).or(this.onTop(byPlaceholder));
  }

  text(text: Name) {
    return this.onTop(this.page.getByText(text, { exact: true }));
  }

  /** Presses a button, once no sheet that is still closing holds another of that name. */
  async press(name: Name) {
    await expect(this.button(name)).toHaveCount(1);
    await this.button(name).click();
  }

  /**
   * Ends a fault and presses a failed read's retry button. The fault ends mid-press: any sooner,
   * and another subscriber to the same data might refresh the screen before the press.
   */
  async retryAfter(mend: () => void) {
    await this.button('Дахин оролдох').hover();
    await this.page.mouse.down();
    mend();
    await this.page.mouse.up();
  }

  /** Types into inputs, each found by its name. */
  async fill(fields: Record<string, string>) {
    for (const [name, text] of Object.entries(fields)) await this.field(name).fill(text);
  }

  /** Presses a button of the open dialog or sheet, or of the one with this title. */
  answer(choice: Name, title?: Name) {
    return this.role('dialog', title).getByRole('button', { name: choice, exact: true }).click();
  }

  /** Waits until each of these texts is on the screen. */
  async sees(...texts: Name[]) {
    for (const text of texts) await expect(this.text(text).first()).toBeVisible();
  }

  /** Waits until none of these texts is on the screen. */
  async doesNotSee(...texts: Name[]) {
    for (const text of texts) await expect(this.text(text)).toHaveCount(0);
  }

  /**
   * Gives the app time to act on an answer that has arrived, before a check that nothing happened. A
   * spinner can keep the browser from ever being idle.
   */
  async settles() {
    await this.page.evaluate(
      () => new Promise((idle) => requestIdleCallback(idle, { timeout: 1000 })),
    );
  }

  /** Waits for a route. The query counts only when a text names one, or for a pattern. */
  async isAt(route: Name) {
    const withQuery = typeof route !== 'string' || route.includes('?');
    const current = expect.poll(() => {
      const { pathname, search } = new URL(this.page.url());
      return withQuery ? pathname + search : pathname;
    });
    await (typeof route === 'string' ? current.toBe(route) : current.toMatch(route));
  }

  /** Presses what opens the picture library or the camera, and picks a small picture. */
  async pickPhoto(trigger: Locator, { name = 'photo.png', mimeType, bytes }: Photo = {}) {
    const picture = await toBuffer(name, { width: 240, color: { dark: '#3F9A68' } });
    const [chooser] = await Promise.all([this.page.waitForEvent('filechooser'), trigger.click()]);
    if (!bytes)
      return chooser.setFiles({ name, mimeType: mimeType ?? 'image/png', buffer: picture });

    // Handing megabytes over as a buffer takes many seconds; a path takes none.
    const path = test.info().outputPath(name);
    await writeFile(path, Buffer.concat([picture], bytes));
    await chooser.setFiles(path);
  }

  /** Presses what opens the payment page, pays or cancels there, and leaves the tab. */
  async checkout(trigger: Locator, choice: 'pay' | 'cancel' | 'close' = 'pay') {
    const [tab] = await Promise.all([this.page.waitForEvent('popup'), trigger.click()]);
    const button = tab.getByRole('button', { name: choice === 'pay' ? 'Төлөх' : 'Цуцлах' });
    await button.waitFor();
    if (choice === 'close') return tab.close();

    const [response] = await Promise.all([
      tab.waitForResponse((answer) => answer.request().method() === 'POST'),
      button.click({ noWaitAfter: true }),
    ]);
    // A page that leads back to the app is closed by the app; any other, by the user.
    if (!response.headers().location) {
      await tab.waitForURL(response.url());
      await tab.close();
    }
    await expect.poll(() => tab.isClosed()).toBe(true);
  }

  /** The phone, mail, maps and web links that the app has handed to other apps. */
  openedLinks() {
    return this.watchdog.links;
  }

  /** The text on the clipboard. */
  clipboard() {
    return this.page.evaluate(() => navigator.clipboard.readText());
  }

  /** An entry of the device's key-value storage. */
  stored(key: string) {
    return this.page.evaluate((name) => localStorage.getItem(name), key);
  }

  /** Lets a console error or an uncaught error pass that this journey brings about on purpose. */
  expectError(error: RegExp) {
    this.watchdog.expect(error);
  }

  /** Takes a picture once the screen has stopped changing, or has had its time to. */
  async screenshot(path: string) {
    let last: Buffer | undefined;
    for (let tries = 0; tries < 6; tries += 1) {
      await this.page.waitForTimeout(800);
      const picture = await this.page.screenshot({ path });
      if (last?.equals(picture)) return;
      last = picture;
    }
  }

  /** Screens that lie under the current one stay in the page. */
  private onTop(locator: Locator) {
    return locator.and(this.page.locator(':not([aria-hidden="true"] *):visible'));
  }

  private async launch(path: string, entries: Record<string, string>) {
    await this.page.goto(BLANK_PATH);
    await this.page.evaluate(() => localStorage.clear());
    await store(this.page, entries);
    await this.page.goto(path);
  }
}
