/** What the text of each of the platform's own QR codes starts with. */
export const PLATFORM_QR_PREFIX = 'velm:';
