// A form holds texts. A field left blank is left out of the call.

export const textOrNone = (text: string) => text.trim() || undefined;

export const numberOrNone = (text: string) => (text.trim() ? Number(text) : undefined);

/** A stored number as its field shows it. */
export const numberText = (value: number | undefined) => String(value ?? '');
