import type { App } from '../e2e/support/app';
import { devToolsOf, type Lab } from './lab';
import type { Span } from './stopwatch';

const DATABASE_SDK = /@firebase\/(firestore|webchannel-wrapper|util)\//;

/** How long a span took, and for how much of it the profiler found the database SDK running. */
export async function timeWithSdk(lab: Lab, app: App, measure: () => Promise<Span>) {
  const devTools = await devToolsOf(app);
  await devTools.send('Performance.enable');
  await devTools.send('Profiler.enable');
  await devTools.send('Profiler.start');
  const [from, to] = await measure();
  const { profile } = await devTools.send('Profiler.stop');
  const { metrics } = await devTools.send('Performance.getMetrics');

  // The SDK's callbacks count as the app's time, and a built-in function as its caller's.
  const inSdk = new Set<number>();
  for (const { id, callFrame, children = [] } of profile.nodes) {
    if (DATABASE_SDK.test(callFrame.url && lab.modules.onLine(callFrame.lineNumber))) inSdk.add(id);
    else if (callFrame.url) inSdk.delete(id);
    if (inSdk.has(id)) children.forEach((child) => inSdk.add(child));
  }

  const collector = profile.nodes.find(
    ({ callFrame }) => callFrame.functionName === '(garbage collector)',
  );
  const originSeconds = metrics.find(({ name }) => name === 'NavigationStart')?.value ?? NaN;
  let now = profile.startTime / 1000 - originSeconds * 1000;
  let sdk = 0;
  let running = false;
  for (const [sample, id] of (profile.samples ?? []).entries()) {
    const elapsed = (profile.timeDeltas?.[sample] ?? 0) / 1000;
    now += elapsed;
    // A garbage collection has no stack. As in DevTools, it belongs to the code that it interrupted.
    if (id !== collector?.id) running = inSdk.has(id);
    if (running && now > from && now <= to) sdk += elapsed;
  }
  if (sdk === 0) throw new Error('The profiler never saw the database SDK.');
  return { whole: to - from, sdk };
}
