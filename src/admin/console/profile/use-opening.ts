import { useState } from 'react';

/** The open state of a block. A `close` from an earlier opening cannot close a later one. */
export function useOpening() {
  const [{ count, isOpen }, setState] = useState({ count: 0, isOpen: false });

  return {
    isOpen,
    open: () => setState({ count: count + 1, isOpen: true }),
    close: () => setState((now) => (now.count === count ? { count, isOpen: false } : now)),
  };
}
