type Part = string | false | null | undefined;

/** The parts that are present, joined by " · ". */
export const dotted = (...parts: Part[]) => parts.filter(Boolean).join(' · ');

/** The parts that are present, joined by ", ". */
export const commaJoined = (...parts: Part[]) => parts.filter(Boolean).join(', ');

/** The parts that are present, joined by a blank. */
export const spaced = (...parts: Part[]) => parts.filter(Boolean).join(' ');
