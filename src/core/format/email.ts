/** Whether a text has the shape of an e-mail address. Trim it first. */
export const isValidEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);
