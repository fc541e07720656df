import type { App } from '../e2e/support/app';

export type Span = [from: number, to: number];

const GIVE_UP_MS = 30_000;
/** Longer than the pause after which a list fills in its rows, or takes presses again. */
const QUIET_MS = 600;

// Times are taken inside the page, so that the driver's round trips are no part of them. A task
// posted from an animation frame runs once that frame has been laid out and painted.
const RESOLVE_ONCE_PAINTED = `requestAnimationFrame(() => {
  const { port1, port2 } = new MessageChannel();
  port1.onmessage = () => resolve(Date.now());
  port2.postMessage(null);
});`;

const watchFor = (...texts: string[]) => `void (window.painted = new Promise((resolve, reject) => {
  const texts = ${JSON.stringify(texts)};
  const shown = () =>
    !document.querySelector('[data-testid="splash"]') &&
    texts.every((text) => document.body?.textContent.includes(text));
  if (shown()) reject(new Error('There too soon: ' + texts));
  const observer = new MutationObserver(() => {
    if (!shown()) return;
    observer.disconnect();
    ${RESOLVE_ONCE_PAINTED}
  });
  observer.observe(document, { subtree: true, childList: true, characterData: true });
  setTimeout(() => reject(new Error('Never painted: ' + texts)), ${GIVE_UP_MS});
}))`;

/** From the request for the app's page until `text` is painted, clear of the splash. */
export async function timeLaunch({ page }: App, text: string, launch: () => Promise<void>) {
  await page.addInitScript(watchFor(text));
  await launch();
  return page.evaluate<number>('painted.then((at) => at - performance.timeOrigin)');
}

/** When a button was released and when `text` was painted, by the page's `performance.now()`. */
export async function timePress(app: App, button: string, text: string) {
  await app.page.evaluate(watchFor(text));
  await app.page.evaluate(
    `addEventListener('pointerup', () => (window.pressed = Date.now()), true)`,
  );
  await app.press(button);
  return app.page.evaluate<Span>(
    'painted.then((at) => [pressed, at].map((time) => time - performance.timeOrigin))',
  );
}

/** From a key going down until `text` is painted. */
export async function timeKey({ page }: App, key: string, text: string) {
  await page.evaluate(watchFor(text));
  await page.evaluate(`addEventListener('keydown', () => (window.pressed = Date.now()), true)`);
  await page.keyboard.press(key);
  return page.evaluate<number>('painted.then((at) => at - pressed)');
}

/** From the start of a change in the backend until all of `texts` are painted. */
export async function timeChange({ page }: App, texts: string[], change: () => unknown) {
  await page.evaluate(watchFor(...texts));
  const start = Date.now();
  change();
  return (await page.evaluate<number>('painted')) - start;
}

/** Waits until the page has stopped changing and has nothing left to do. */
export async function comeToRest({ page }: App) {
  await page.evaluate(`new Promise((resolve) => {
    let timer;
    const rested = () => (observer.disconnect(), requestIdleCallback(() => resolve()));
    const wait = () => (clearTimeout(timer), (timer = setTimeout(rested, ${QUIET_MS})));
    const observer = new MutationObserver(wait);
    observer.observe(document, { subtree: true, childList: true, characterData: true });
    wait();
  })`);
}
