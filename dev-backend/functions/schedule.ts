import { transact } from '../engine/store';
import { enforceOrderDeadlines } from './orders/deadlines';

/** The hosted backend's scheduled jobs. They run every minute, and whenever a test moves the clock. */
export function runScheduledJobs(): void {
  transact(enforceOrderDeadlines);
}
