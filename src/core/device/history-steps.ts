/** Only a browser has a history to wait for. */
export function waitForHistorySteps() {}
