import { findChildForHandin, type ChildMatch, type ChildSearch } from './calls';

/** The pupils that match; none is an answer, not a failure. */
export async function findChildren(search: ChildSearch): Promise<ChildMatch[]> {
  return (await findChildForHandin(search)).children ?? [];
}
