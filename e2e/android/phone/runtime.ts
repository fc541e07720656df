import { constants, createContext, runInContext } from 'node:vm';

import type { Bundle, Modules } from './bundle';
import { Clock } from './clock';

export const FRAME_MS = 16;
const ERROR_LEVEL = 3;

const ITERATOR_HELPERS =
  'drop every filter find flatMap forEach map reduce some take toArray'.split(' ');

/** What V8 has and Hermes lacks. Removed, so that using it fails here too. */
const NOT_IN_HERMES = [
  'Array.fromAsync',
  'Array.prototype.toSorted',
  'Atomics',
  'FinalizationRegistry',
  'Intl.DisplayNames',
  'Intl.ListFormat',
  'Intl.Locale',
  'Intl.PluralRules',
  'Intl.RelativeTimeFormat',
  'Intl.Segmenter',
  'Intl.supportedValuesOf',
  'Iterator',
  'Map.groupBy',
  'Object.groupBy',
  'Promise.try',
  'Promise.withResolvers',
  'SharedArrayBuffer',
  'WebAssembly',
  'console',
  ...ITERATOR_HELPERS.map((name) => `Object.getPrototypeOf([].values().__proto__).${name}`),
];

const DATE_ON_CLOCK = `(now) => {
  Date = class extends Date {
    static now = now;
    constructor(...parts) { super(...(parts.length > 0 ? parts : [now()])); }
  };
}`;

type Callback = (...args: unknown[]) => void;

/** One process of the app: a bare JavaScript context with the globals that React Native's host adds. */
export class Runtime {
  readonly clock = new Clock();
  /** Exceptions and console errors, in the order in which they came. */
  readonly errors: string[] = [];
  private readonly context = createContext(constants.DONT_CONTEXTIFY);
  private readonly callables = new Map<string, () => { emit: Callback }>();
  private running = true;

  constructor(private readonly bundle: Bundle) {
    const { clock } = this;
    runInContext(NOT_IN_HERMES.map((name) => `delete ${name};`).join(''), this.context);
    runInContext(DATE_ON_CLOCK, this.context)(clock.now);

    this.define({
      RN$Bridgeless: true,
      RN$registerCallableModule: this.callables.set.bind(this.callables),
      HermesInternal: {
        hasPromise: () => true,
        // A rejection that nobody handles reaches Node, and so fails the test.
        enablePromiseRejectionTracker() {},
        getRuntimeProperties: () => ({}),
      },
      nativePerformanceNow: clock.uptime,
      nativeLoggingHook: (text: string, level: number) => level >= ERROR_LEVEL && this.report(text),
      setTimeout: (callback: Callback, ms = 0, ...args: unknown[]) =>
        this.later(() => callback(...args), ms),
      setInterval: (callback: Callback, ms = 0, ...args: unknown[]) =>
        clock.every(ms, () => this.enter(() => callback(...args))),
      requestAnimationFrame: (callback: Callback) =>
        this.later(() => callback(clock.uptime()), FRAME_MS),
      clearTimeout: clock.cancel,
      clearInterval: clock.cancel,
      cancelAnimationFrame: clock.cancel,
      atob,
      btoa,
      TextEncoder,
      // Shared with Node, so that `instanceof` holds for the bytes that cross over.
      ArrayBuffer,
      Uint8Array,
    });
  }

  define(globals: object) {
    Object.assign(this.context, globals);
  }

  /** Runs a function, which may use nothing from around it, among the app's own globals. */
  run<Args extends unknown[]>(call: (...args: Args) => void, ...args: Args) {
    runInContext(`(${call})`, this.context)(...args);
  }

  start() {
    this.enter(() => {
      this.bundle.script.runInContext(this.context);
      const surface = { rootTag: 1, initialProps: {}, fabric: true };
      this.context.RN$AppRegistry.runApplication('main', surface);
    });
  }

  stop() {
    this.running = false;
    this.clock.stop();
  }

  report(error: string) {
    if (this.running) this.errors.push(error);
  }

  /** Calls into the app. What it throws would crash a phone. */
  enter(call: () => void) {
    if (!this.running) return;
    try {
      call();
    } catch (error) {
      this.report(`Uncaught: ${Object(error).stack ?? error}`);
    }
  }

  later(call: () => void, ms = 0) {
    return this.running ? this.clock.after(ms, () => this.enter(call)) : 0;
  }

  /** Sends an event as one of React Native's own modules does. */
  emit(event: string, payload?: unknown) {
    this.enter(() => this.callables.get('RCTDeviceEventEmitter')?.().emit(event, payload));
  }

  require<Name extends keyof Modules>(name: Name): Modules[Name] {
    return this.context.__r(this.bundle.moduleId(name));
  }
}
