import { findChildForHandin, type ChildMatch, type PupilQuery } from './calls';

/** The pupils that match; none is a result, not a failure. */
export async function findChildren(search: PupilQuery): Promise<ChildMatch[]> {
  return (await findChildForHandin(search)).children ?? [];
}
