import { useLiveQuery } from '@/core/backend/live';
import { newestFirst } from '@/core/format/calendar';
import { useSorted } from '@/core/use-sorted';
import { contractRecord, contractTemplateRecord, type Contract } from '@/domain/membership/records';

const lastSignedFirst = newestFirst(({ signedAt }: Contract) => signedAt);

/** Kept through a failure, which must not look like a change and discard what is being typed. */
export const useTemplates = () =>
  useLiveQuery(contractTemplateRecord, { from: ['contractTemplates'] }, { keepOnError: true });

export function useSignedContracts() {
  const { rows, ...status } = useLiveQuery(contractRecord, { from: ['contracts'] });
  return { rows: useSorted(rows, lastSignedFirst), ...status };
}
