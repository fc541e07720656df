import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { isAnswered, type ReadStatus } from '@/core/backend/live';
import { fmtMntTight } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card, Divider, IconBadge, IconChevronRight, IconCreditCard, Tap } from '@/design-system';
import { RADIUS, SP, TOKENS, TONES, TYPE } from '@/design-system/theme';
import type { PendingPayment } from '@/domain/settlement/pending-payments';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

import { ReadNotice, useTabBody } from './tab-body';

interface PaymentTabProps {
  read: ReadStatus;
  pending: readonly PendingPayment[];
}

/** The settlements that the seller has confirmed and the buying point has yet to pay. */
export function PaymentTab({ read, pending }: PaymentTabProps) {
  const t = useT();
  const body = useTabBody();

  return (
    <FrameScroll {...body}>
      <Text style={TYPE.proseSm}>
        {t('Тушаагч баталгаажуулсан тул үлдсэн ажил нь төлбөр. Төлж дуустал гүйлгээ дуусахгүй.')}
      </Text>
      {pending.length > 0 ? (
        <Card style={styles.card}>
          {pending.map((payment, index) => (
            <Fragment key={payment.href}>
              {index > 0 ? <Divider /> : null}
              <PaymentRow payment={payment} />
            </Fragment>
          ))}
        </Card>
      ) : null}
      <ReadNotice read={read} />
      {pending.length === 0 && isAnswered(read) ? (
        <ShellEmptyState text={t('Төлөөгүй тооцоо алга.')} />
      ) : null}
    </FrameScroll>
  );
}

function PaymentRow({ payment }: { payment: PendingPayment }) {
  const t = useT();
  const { go } = useNav();

  return (
    <Tap onPress={() => go(payment.href)} style={styles.row}>
      <IconBadge icon={IconCreditCard} accent={TONES.amber} size={38} radius={RADIUS.md} />
      <View style={styles.column}>
        <Text numberOfLines={1} style={TYPE.strong}>
          {payment.producerName || t('Нэр тодорхойгүй')}
        </Text>
        <Text style={TYPE.caption}>
          {payment.scope === 'dropoff' ? t('Цэг дээр ирж тушаасан') : t('Ачилтын захиалга')}
        </Text>
      </View>
      <Text style={TYPE.strong}>{fmtMntTight(payment.totalMnt)}</Text>
      <IconChevronRight size={16} color={TOKENS.inkSubtle} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: SP.md },
  column: { flex: 1, gap: 2 },
});
