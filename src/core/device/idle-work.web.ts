import { InteractionManager } from 'react-native';

const TURN_MS = 50;

/** A list adds its further rows in idle time, which scrolling leaves none of. They now take turns. */
export function addRowsWhileBusy() {
  InteractionManager.setDeadline(TURN_MS);
}
