/** The account types that send requests. */
export type RequesterRole = 'regular' | 'org';
