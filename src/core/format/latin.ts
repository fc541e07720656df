/** Keeps printable ASCII only, as e-mail addresses, user names and passwords must be. */
export const stripNonLatin = (text: string) => text.replace(/[^\x20-\x7E]/g, '');
