/** "#K3FZ9Q": the number on an order's ticket and at the head of its page. */
export const orderNumber = (orderId: string) => `#${orderId.slice(0, 6).toUpperCase()}`;
