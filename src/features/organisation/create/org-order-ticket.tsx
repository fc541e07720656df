import { StyleSheet, Text, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useNow } from '@/core/use-now';
import { Dot, HStack, IconBadge, IconCheck, PrimaryButton, SecondaryButton } from '@/design-system';
import { font, ORG_ACCENT, RADIUS, SP, TOKENS, TONES, TYPE } from '@/design-system/theme';
import { orgOrderHref } from '@/domain/orders/links';
import { formatWindowDate, TIME_OF_DAY_LABEL } from '@/domain/orders/windows';
import { orderNumber } from '@/features/organisation/order-number';
import { Shell } from '@/widgets/frames/shell';

import type { PlacedOrder } from './use-order-form';

const NOTCH = 20;

/** Confirms a new order. Every way out replaces it, so that going back never finds the form. */
export function OrgOrderTicket({ orderId, materialCount, date, slots, centerName }: PlacedOrder) {
  const t = useT();
  const now = useNow();
  const { go } = useNav();
  const toList = () => go('/org/orders', { replace: true });

  return (
    <Shell
      role="org"
      showBack
      tabBar
      title={t('Захиалга үүслээ')}
      onBack={toList}
      contentStyle={styles.body}
    >
      <View style={styles.centred}>
        <IconBadge icon={IconCheck} accent={TONES.green} size={64} strokeWidth={2.4} />
        <Text style={styles.title}>{t('Таны захиалга амжилттай бүртгэгдлээ')}</Text>
        <Text style={styles.text}>
          {t('Захиалгыг тань хүлээн авах цэг олдмогц мэдэгдэх болно.')}
        </Text>
      </View>
      <View style={styles.ticket}>
        <View style={styles.centred}>
          <Text style={styles.caption}>{t('ЗАХИАЛГЫН ДУГААР')}</Text>
          <Text style={styles.number}>{orderNumber(orderId)}</Text>
        </View>
        <Perforation />
        <TicketRow k={t('Материал')} v={`${materialCount} ${t('төрөл', materialCount)}`} />
        <TicketRow k={t('Авах өдөр')} v={formatWindowDate(date, now)} />
        <TicketRow
          k={t('Цагийн бүс')}
          v={slots.map((id) => t(TIME_OF_DAY_LABEL[id] ?? id)).join(', ')}
        />
        <TicketRow k={t('Дахивар нөөцийн цэг')} v={centerName ?? t('Аль ч цэг болно')} />
      </View>
      <View style={styles.buttons}>
        <PrimaryButton
          accent={ORG_ACCENT.fg}
          onPress={() => go(orgOrderHref(orderId), { replace: true })}
        >
          {t('Захиалгаа харах')}
        </PrimaryButton>
        <SecondaryButton onPress={toList}>{t('Бүх захиалга')}</SecondaryButton>
      </View>
    </Shell>
  );
}

/** Drawn, because Android cannot dash one side of a border. */
function Perforation() {
  return (
    <HStack gap={6} style={styles.perforation}>
      <Dot size={NOTCH} color={TOKENS.bg} />
      <View style={styles.fill}>
        <Svg width="100%" height={2}>
          <Line
            x1={0}
            y1={1}
            x2="100%"
            y2={1}
            stroke={TOKENS.hairlineStrong}
            strokeWidth={1.5}
            strokeDasharray={[6, 5]}
          />
        </Svg>
      </View>
      <Dot size={NOTCH} color={TOKENS.bg} />
    </HStack>
  );
}

function TicketRow({ k, v }: { k: string; v: string }) {
  return (
    <HStack gap={SP.md} align="flex-start">
      <Text style={styles.key}>{k}</Text>
      <Text style={styles.value}>{v}</Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  body: { gap: SP.xl, padding: SP.xl },
  centred: { alignItems: 'center', gap: 6 },
  title: { ...TYPE.titleSm, marginTop: 6, textAlign: 'center' },
  text: { ...TYPE.prose, textAlign: 'center' },
  ticket: {
    gap: 10,
    overflow: 'hidden',
    padding: SP.xl,
    borderRadius: RADIUS.xl,
    backgroundColor: TOKENS.card,
  },
  caption: font(11, '600', TOKENS.inkSubtle, { letterSpacing: 1 }),
  number: font(28, '700', ORG_ACCENT.fg, { letterSpacing: 1, fontVariant: ['tabular-nums'] }),
  perforation: { marginHorizontal: -SP.xl - NOTCH / 2 },
  fill: { flex: 1 },
  key: { ...TYPE.muted, width: 116 },
  value: { ...TYPE.strongXs, flex: 1 },
  buttons: { gap: 10 },
});
