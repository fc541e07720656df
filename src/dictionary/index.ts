export const EN: Readonly<Record<string, string>> = { __lang__: 'en' };
