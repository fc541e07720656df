export const MAX_NAME_LENGTH = 50;

/** What is wrong with a trimmed display name, untranslated. */
export function nameProblem(name: string): string | undefined {
  if (!name) return 'Нэр оруулна уу.';
  return name.length > MAX_NAME_LENGTH ? '50 тэмдэгтээс ихгүй.' : undefined;
}
