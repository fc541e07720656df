import { isDeepStrictEqual } from 'node:util';

import declared from '../../../firestore.indexes.json';

interface IndexedField {
  fieldPath: string;
  order: string;
}

/** What of a query decides which indexes it can use. */
interface Shape {
  collectionId: string;
  allDescendants: boolean;
  /** The fields that must equal a value. */
  equal: string[];
  /** The other fields that it sorts by; a range always sorts by its field. */
  order: IndexedField[];
}

/** Every field has these, unless an override names others. */
const AUTOMATIC = ['ASCENDING', 'DESCENDING'].map((order) => ({ queryScope: 'COLLECTION', order }));

/**
 * Names the index that a query lacks. As in the hosted database, an index serves if it holds fields
 * that must equal a value, then the query's whole order; several can share the former between them.
 */
export function missingIndex({ collectionId, allDescendants, equal, order }: Shape) {
  const scope = allDescendants ? 'COLLECTION_GROUP' : 'COLLECTION';
  const used = [...equal.map((fieldPath) => ({ fieldPath, order: 'ASCENDING' })), ...order];

  const single = used.flatMap(({ fieldPath }) => {
    const override = declared.fieldOverrides.find(
      (field) => field.collectionGroup === collectionId && field.fieldPath === fieldPath,
    );
    return (override?.indexes ?? AUTOMATIC).map((index) => ({
      queryScope: index.queryScope,
      fields: [{ fieldPath, order: index.order }],
    }));
  });
  const composite = declared.indexes.filter((index) => index.collectionGroup === collectionId);

  const served = [...single, ...composite]
    .filter(({ queryScope, fields }) => {
      const filtered = fields.filter(({ fieldPath }) => equal.includes(fieldPath));
      return queryScope === scope && isDeepStrictEqual(fields.slice(filtered.length), order);
    })
    .flatMap(({ fields }) => fields.map(({ fieldPath }) => fieldPath));

  if (used.every(({ fieldPath }) => served.includes(fieldPath))) return undefined;
  const fields = used.map((field) => `${field.fieldPath} ${field.order}`);
  return `${scope} ${collectionId}: ${fields.join(', ')}`;
}
