const CHROME_ROLES = ['org', 'center', 'regular', 'child', 'collector'] as const;

/** An account type that has a colour of its own. */
export type ChromeRole = (typeof CHROME_ROLES)[number];

/** The profile's type wins over the token's, which may be stale; staff have no colour. */
export function chromeRole(
  claims: { type?: string | null; admin?: boolean },
  profileType?: string | null,
): ChromeRole | undefined {
  if (claims.admin) return undefined;
  const type = profileType ?? claims.type;
  return CHROME_ROLES.find((role) => role === type);
}
