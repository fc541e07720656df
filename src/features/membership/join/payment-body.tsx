import { StyleSheet, View } from 'react-native';

import { dottedDate } from '@/core/format/dates';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import {
  Card,
  ErrorNote,
  IconExternal,
  IconShieldCheck,
  InfoRow,
  NoteBlock,
} from '@/design-system';
import { SP } from '@/design-system/theme';
import type { Subscription } from '@/domain/membership/records';
import { CenteredMessage } from '@/widgets/frames/centered-message';

import { planLabel } from '@/domain/membership/plan-label';
import { PlanPaid } from '../plan/plan-paid';
import type { PaymentFlow } from './use-payment-flow';

export function PaymentBody({ flow }: { flow: PaymentFlow }) {
  const t = useT();
  const { sub, state } = flow;

  if (!sub) {
    return (
      <CenteredMessage minHeight={220}>
        {t('Багц олдсонгүй. Эхлээд багцаа сонгоно уу.')}
      </CenteredMessage>
    );
  }
  if (state === 'paid') return <Receipt sub={sub} />;
  if (state === 'pending') return <PendingNotes flow={flow} />;
  return <ErrorNote>{t('Төлбөр амжилтгүй боллоо. Дахин оролдоно уу.')}</ErrorNote>;
}

function PendingNotes({ flow: { isMock, info, error } }: { flow: PaymentFlow }) {
  const t = useT();
  return (
    <View style={styles.notes}>
      <NoteBlock tone={isMock ? 'blue' : 'amber'} icon={IconExternal}>
        {isMock
          ? t(
              'Хөгжүүлэлтийн орчин: бодит төлбөр хийгдэхгүй. Доорх товчоор төлбөрийг баталгаажуулна.',
            )
          : t(
              'byl төлбөрийг баталгаажуулж байна. Төлбөр хийсний дараа энэ хуудас автоматаар шинэчлэгдэнэ.',
            )}
      </NoteBlock>
      {info ? <NoteBlock icon={IconShieldCheck}>{t(info)}</NoteBlock> : null}
      <ErrorNote>{error}</ErrorNote>
    </View>
  );
}

function Receipt({ sub }: { sub: Subscription }) {
  const t = useT();
  return (
    <>
      <PlanPaid plan={sub.plan} />
      <Card>
        <InfoRow label={t('Багц')} value={t(planLabel(sub.plan))} />
        <InfoRow label={t('Дүн')} value={fmtMnt(sub.amountTotalMnt ?? sub.expectedAmountMnt)} />
        <InfoRow label={t('Дуусах')} value={sub.expiresAt ? dottedDate(sub.expiresAt) : '—'} />
        <InfoRow label={t('byl лавлагаа')} value={sub.bylCheckoutId ?? '—'} />
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  notes: { gap: SP.md },
});
