import { now } from './clock';
import { collection } from './collection';

/** `code` and `link` repeat what the reader must act on, for the terminal and for tests. */
type Mail = { to: string; subject: string; text: string; code?: string; link?: string };

export const outbox = collection<Mail & { sentAt: Date }>('_mail');

export function sendMail(mail: Mail): void {
  outbox.add({ ...mail, sentAt: now() });
}
