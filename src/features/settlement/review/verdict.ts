import { fmtMnt } from '@/core/format/numbers';
import type { Translate } from '@/core/language/translate';
import { lookup } from '@/core/lookup';
import { creditedMnt } from '@/domain/settlement/commission';
import type { Settlement, SettlementScope } from '@/domain/settlement/records';
import type { SettlementStatus } from '@/domain/settlement/status';

/** What a producer is shown once a settlement can no longer be confirmed or disputed. */
interface Verdict {
  stage: 'waiting' | 'credited' | 'closed';
  title: string;
  heading: string;
  text: string;
}

type Telling = (totalMnt: number, t: Translate, platformFeeRate?: number) => Verdict;

const waiting: Telling = (totalMnt, t) => ({
  stage: 'waiting',
  title: t('Төлбөр хүлээж байна'),
  heading: t('Цэг төлбөрөө хийж байна'),
  text: [
    t('Төлбөр баталгаажмагц'),
    fmtMnt(totalMnt),
    t('таны дансанд орох болно. Энэ дэлгэц автоматаар шинэчлэгдэнэ.'),
  ].join(' '),
});

const credited: Telling = (totalMnt, t, platformFeeRate) => {
  const credit =
    platformFeeRate === undefined ? '…' : fmtMnt(creditedMnt(totalMnt, platformFeeRate));
  return {
    stage: 'credited',
    title: t('Орлого орлоо'),
    heading: t('Орлогоо хүлээж аваарай'),
    text: `${credit} ${t('таны дансанд орлоо.')}`,
  };
};

const disputed: Telling = (_, t) => ({
  stage: 'closed',
  title: t('Гомдол гаргалаа'),
  heading: t('Гомдол хүлээн авлаа'),
  text: t('Манай баг таны гомдлыг хянаж, хариу мэдэгдэнэ.'),
});

const cancelledByDispute: Telling = (totalMnt, t) => ({
  ...disputed(totalMnt, t),
  text: t('Энэ баталгаажуулалт цуцлагдсан байна.'),
});

const cancelledByCenter: Telling = (totalMnt, t) => ({
  ...cancelledByDispute(totalMnt, t),
  title: t('Баталгаажуулалт'),
  heading: t('Цэгээс цуцалсан'),
});

const TELLINGS = {
  awaiting_center_payment: waiting,
  completed: credited,
  auto_credited: credited,
  disputed,
  cancelled_by_dispute: cancelledByDispute,
  cancelled_by_center: cancelledByCenter,
} satisfies Partial<Record<SettlementStatus, Telling>>;

/** Undefined for a settlement whose lines are still to be shown for review. */
export function verdictOf(
  { status, totalMnt }: Pick<Settlement, 'status' | 'totalMnt'>,
  t: Translate,
  platformFeeRate: number | undefined,
): Verdict | undefined {
  return lookup(TELLINGS, status)?.(totalMnt, t, platformFeeRate);
}

/** Where a producer goes on leaving a settlement that no longer needs a review. */
export function homePath(scope: SettlementScope, accountType: string | null | undefined): string {
  if (scope === 'dropoff') return '/user';
  return lookup({ center: '/ctr', org: '/org' }, accountType) ?? '/user';
}
