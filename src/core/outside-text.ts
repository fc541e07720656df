/** Whether a text can stand as one segment of a document path without leading somewhere else. */
export function isDocumentId(id: unknown): id is string {
  return typeof id === 'string' && id !== '' && !id.includes('/') && !/^(\.\.?|__.*__)$/.test(id);
}

type Params = Record<string, string | number | null | undefined>;

/**
 * Builds a route with its parameters encoded. Those that the pattern does not name form the query;
 * absent ones are left out: `href('/ctr/pickup/[orderId]/qr', { orderId, verifId })`.
 */
export function href(pattern: string, params: Params = {}): string {
  const path = pattern.replace(/\[(\w+)\]/g, (_, name: string) =>
    encodeURIComponent(params[name] ?? ''),
  );
  const query = Object.entries(params)
    .flatMap(([name, value]) =>
      value === null || value === undefined || pattern.includes(`[${name}]`)
        ? []
        : `${name}=${encodeURIComponent(value)}`,
    )
    .join('&');
  return query ? `${path}?${query}` : path;
}

/** A "tel:" link that cannot carry dial codes or URL syntax. */
export function dialLink(phone: string): string {
  return `tel:${phone.replace(/[^\d+]/g, '')}`;
}

/** A "mailto:" link that cannot carry a subject, a body or other headers. */
export function mailLink(address: string): string {
  return `mailto:${encodeURIComponent(address.trim()).replace('%40', '@')}`;
}
