/**
 * The router gives the browser 100 ms to step back through its history, and takes a later arrival
 * for the user's own back press, which undoes the navigation. One slow render is enough for that,
 * so this cancels the time limit. Returns the undo.
 */
export function waitForHistorySteps() {
  const { go } = history;
  history.go = (delta) => {
    // The router sets its timer just before this call, and timer ids count up.
    window.clearTimeout(window.setTimeout(() => {}) - 1);
    go.call(history, delta);
  };
  return () => {
    history.go = go;
  };
}
