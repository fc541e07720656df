/** How far the phone's clock is ahead. Clocks are set by hand, and the country has two time zones. */
let aheadMs = 0;

/** Learns the server's time from the date of its answers. Those to a POST come from no cache. */
export function watchServerClock() {
  const send = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const response = await send(input, init);
    const date = init?.method === 'POST' && response.headers.get('date');
    if (date) aheadMs = Date.now() - Date.parse(date);
    return response;
  };
}

/** The server's time in epoch milliseconds: what a moment that the server has set is compared with. */
export const serverNow = () => Date.now() - aheadMs;
