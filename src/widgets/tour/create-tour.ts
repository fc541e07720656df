import { byOrder } from '@/core/format/collator';
import type { Rect } from '@/core/measure-view';

interface Step {
  name: string;
  order: number;
  text: string;
  measure: () => Promise<Rect | null>;
}

/** Told, when a tour is finished or skipped, whether the user wants never to see it again. */
type OnDone = (neverAgain: boolean) => void;

export interface TourControls {
  /** Adds a step, replacing any of the same name, and returns what takes it out again. */
  register: (step: Step) => () => void;
  /** Starts a tour over the steps registered now. Without any, `onDone` is never called. */
  start: (onDone: OnDone) => void;
  /** Ends the tour at once, without calling its `onDone`. */
  stop: () => void;
}

/** What the overlay shows. */
export interface TourView {
  index: number;
  total: number;
  text: string;
  rect: Rect;
  neverAgain: boolean;
}

interface Run {
  steps: Step[];
  onDone: OnDone;
  neverAgain: boolean;
  shown?: Omit<TourView, 'neverAgain'>;
}

export type Tour = ReturnType<typeof createTour>;

/** The tour's state machine; `onView` receives everything the overlay has to render. */
export function createTour(onView: (view: TourView | null) => void) {
  const registry = new Map<string, Step>();
  let run: Run | undefined;

  const publish = () => onView(run?.shown ? { ...run.shown, neverAgain: run.neverAgain } : null);

  async function show(index: number, onFailure?: () => void) {
    const measuredFor = run;
    const step = run?.steps[index];
    const rect = await step?.measure();
    if (!run || run !== measuredFor) return;
    if (!step || !rect) return onFailure?.();

    run.shown = { index, total: run.steps.length, text: step.text, rect };
    publish();
  }

  function stop() {
    run = undefined;
    publish();
  }

  function finish() {
    const finished = run;
    stop();
    finished?.onDone(finished.neverAgain);
  }

  const controls: TourControls = {
    register(step) {
      registry.set(step.name, step);
      return () => {
        if (registry.get(step.name) === step) registry.delete(step.name);
      };
    },
    start(onDone) {
      const steps = [...registry.values()].sort(byOrder);
      if (steps.length === 0) return;
      run = { steps, onDone, neverAgain: true };
      void show(0, stop);
    },
    stop,
  };

  return {
    controls,
    finish,
    next() {
      if (run?.shown) void show(run.shown.index + 1, finish);
    },
    remeasure() {
      if (run?.shown) void show(run.shown.index);
    },
    toggleNeverAgain() {
      if (run) run.neverAgain = !run.neverAgain;
      publish();
    },
  };
}
