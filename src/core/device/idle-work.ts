/** Only a browser makes the rows of a long list wait until it is idle. */
export function addRowsWhileBusy() {}
