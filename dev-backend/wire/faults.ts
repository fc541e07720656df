import { EventEmitter, once } from 'node:events';

import type { RefusalCode } from '../engine/refusal';

type Hang = { effect: 'hang' };
type Fail = { effect: 'fail'; code: RefusalCode; message: string };

/** The faults that a test can inject, by kind of target. */
interface Effects {
  call: Hang | Fail | { effect: 'lose-answer' } | { effect: 'answer'; result: unknown };
  read: Hang | Fail;
  write: Fail;
  request: Hang | { effect: 'fail'; status: number; message: string };
}

const changes = new EventEmitter().setMaxListeners(0);

class Faults<Effect extends { effect: string }> {
  private active: { target: string; fault: Effect }[] = [];

  /** Returns the function that lifts the fault. */
  add(target: string, fault: Effect): () => void {
    const entry = { target, fault };
    this.replace([entry, ...this.active]);
    return () => this.replace(this.active.filter((other) => other !== entry));
  }

  find(matches: (target: string) => boolean): Effect | undefined {
    return this.active.find(({ target }) => matches(target))?.fault;
  }

  /** Waits for as long as the target hangs, then returns any fault that remains. */
  async pass(matches: (target: string) => boolean): Promise<Effect | undefined> {
    while (this.find(matches)?.effect === 'hang') await once(changes, 'change');
    return this.find(matches);
  }

  clear() {
    this.replace([]);
  }

  private replace(active: typeof this.active) {
    this.active = active;
    changes.emit('change');
  }
}

export const faults = {
  call: new Faults<Effects['call']>(),
  read: new Faults<Effects['read']>(),
  write: new Faults<Effects['write']>(),
  request: new Faults<Effects['request']>(),
};

export function onFaultsChange(listener: () => void): void {
  changes.on('change', listener);
}

/** A fault on a collection also applies to its documents and their sub-collections. */
export const covering = (path: string) => (target: string) => `${path}/`.startsWith(`${target}/`);
