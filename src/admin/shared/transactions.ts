import type { QuerySpec } from '@/core/backend/query-spec';

/** The newest transactions of all wallets together. */
export const newestTransactions = (limit: number): QuerySpec => ({
  from: { group: 'transactions' },
  orderBy: ['createdAt', 'desc'],
  limit,
});
