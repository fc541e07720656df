import { fmtMntTight } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { InlineNote } from '@/design-system';
import type { ChildHandin } from '@/domain/school/records';

/** Says that a hand-in was recorded after all, so that the same is not entered again. */
export function EarlierHandin({ handin }: { handin?: ChildHandin }) {
  const t = useT();
  if (!handin) return null;
  const cash = fmtMntTight(handin.totalAmountMnt);
  return (
    <InlineNote tone="success">{`${t('Хариу ирээгүй тушаалт бүртгэгдсэн байна')}: ${cash}`}</InlineNote>
  );
}
