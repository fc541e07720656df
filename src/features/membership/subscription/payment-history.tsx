import { StyleSheet, Text, View } from 'react-native';

import { dottedDate } from '@/core/format/dates';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { DividedCard, HStack, IconBadge, IconCheck, IconClock } from '@/design-system';
import { SP, TOKENS, TONES, TYPE } from '@/design-system/theme';
import type { Subscription } from '@/domain/membership/records';
import { SUBSCRIPTION_PLAN_MONTHS } from '@/domain/platform/plans';

import { Heading, Paragraph } from '../account-page';
import { planTitle } from './standing';

/** Those of the account's records that were paid for. */
export function PaymentHistory({ subscriptions }: { subscriptions: readonly Subscription[] }) {
  const t = useT();
  const rows = subscriptions.flatMap((sub) =>
    sub.paidAt ? <PaymentRow key={sub.subId} sub={sub} paidAt={sub.paidAt} /> : [],
  );

  return (
    <View style={styles.block}>
      <Heading>{t('Төлбөрийн түүх')}</Heading>
      {rows.length > 0 ? (
        <DividedCard inset>{rows}</DividedCard>
      ) : (
        <Paragraph>{t('Төлбөрийн түүх алга.')}</Paragraph>
      )}
    </View>
  );
}

function PaymentRow({ sub, paidAt }: { sub: Subscription; paidAt: Date }) {
  const t = useT();
  const term = sub.plan && ` · ${SUBSCRIPTION_PLAN_MONTHS[sub.plan]} ${t('сар')}`;

  return (
    <HStack gap={SP.md} style={styles.row}>
      <IconBadge icon={IconCheck} accent={TONES.green} size={34} />
      <View style={styles.texts}>
        <Text style={TYPE.medium}>{planTitle(t, sub)}</Text>
        <HStack gap={SP.xs}>
          <IconClock size={12} color={TOKENS.inkSubtle} />
          <Text style={TYPE.caption}>
            {dottedDate(paidAt)}
            {term}
          </Text>
        </HStack>
      </View>
      <Text style={TYPE.medium}>{fmtMnt(sub.expectedAmountMnt)}</Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10, marginTop: SP.sm },
  row: { paddingVertical: SP.md },
  texts: { flex: 1, gap: 2 },
});
