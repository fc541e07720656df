import type { PushService } from './push-service';

/** A browser receives no push messages. */
export const pushService = (): PushService | null => null;
