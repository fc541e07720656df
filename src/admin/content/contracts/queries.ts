import { useLiveQuery } from '@/core/backend/live';
import { fetchInTime } from '@/core/backend/read-once';
import { newestFirst } from '@/core/format/calendar';
import { useSorted } from '@/core/use-sorted';
import { contractRecord, contractTemplateRecord, type Contract } from '@/domain/membership/records';

const lastSignedFirst = newestFirst(({ signedAt }: Contract) => signedAt);

export const useTemplates = () =>
  useLiveQuery(contractTemplateRecord, { from: ['contractTemplates'] });

/** By the server's answer: a list that lags would make a second template of an audience's first. */
export const fetchTemplates = (audience: string) =>
  fetchInTime(contractTemplateRecord, {
    from: ['contractTemplates'],
    where: [['audience', '==', audience]],
  });

export function useSignedContracts() {
  const { rows, ...status } = useLiveQuery(contractRecord, { from: ['contracts'] });
  return { rows: useSorted(rows, lastSignedFirst), ...status };
}
