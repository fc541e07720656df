import { useState } from 'react';

/** A block that opens and closes. A late `close` cannot close an opening that came after it. */
export function useOpening() {
  const [{ count, isOpen }, setState] = useState({ count: 0, isOpen: false });

  return {
    isOpen,
    open: () => setState({ count: count + 1, isOpen: true }),
    close: () => setState((now) => (now.count === count ? { count, isOpen: false } : now)),
  };
}
