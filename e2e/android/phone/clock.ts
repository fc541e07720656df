/** Node runs a longer delay at once. */
const LONGEST_DELAY_MS = 2 ** 31 - 1;

interface Timer {
  dueAt: number;
  fire: () => void;
  handle: NodeJS.Timeout;
}

/** A phone's time: the real one, which a test may skip ahead. */
export class Clock {
  private skippedMs = 0;
  private lastId = 0;
  private readonly timers = new Map<number, Timer>();

  now = () => Date.now() + this.skippedMs;
  uptime = () => performance.now() + this.skippedMs;

  after(ms: number, callback: () => void) {
    const id = ++this.lastId;
    this.schedule(id, this.uptime() + ms, callback);
    return id;
  }

  every(ms: number, callback: () => void) {
    const id = ++this.lastId;
    const tick = () => {
      this.schedule(id, this.uptime() + ms, tick);
      callback();
    };
    this.schedule(id, this.uptime() + ms, tick);
    return id;
  }

  cancel = (id: number) => {
    clearTimeout(this.timers.get(id)?.handle);
    this.timers.delete(id);
  };

  skip(ms: number) {
    this.skippedMs += ms;
    for (const [id, { dueAt, fire }] of [...this.timers]) this.schedule(id, dueAt, fire);
  }

  stop() {
    [...this.timers.keys()].forEach(this.cancel);
  }

  private schedule(id: number, dueAt: number, fire: () => void) {
    this.cancel(id);
    const delay = Math.min(Math.max(0, dueAt - this.uptime()), LONGEST_DELAY_MS);
    const handle = setTimeout(() => {
      this.timers.delete(id);
      fire();
    }, delay);
    this.timers.set(id, { dueAt, fire, handle });
  }
}
