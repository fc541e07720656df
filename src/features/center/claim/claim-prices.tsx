import { StyleSheet, Text, View } from 'react-native';

import { fmtMnt, groupDigits } from '@/core/format/numbers';
import { formatPricePerUnit, formatUnit } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { HStack, Loaded, NoteBlock, Tap } from '@/design-system';
import { CTR_ACCENT, RADIUS, SP, TYPE } from '@/design-system/theme';
import type { OrderMaterial } from '@/domain/orders/records';
import { useCenterPrices } from '@/domain/orders/use-center-prices';
import { MaterialIcon } from '@/widgets/materials/material-icon';

import { CaptionedCard } from './captioned-card';
import { quoteOrder, type PriceLine } from './order-quote';

/** An order's materials at the buying point's prices, and what they come to. */
export function OrderPrices({ rows }: { rows: readonly OrderMaterial[] | undefined }) {
  const t = useT();
  const { go } = useNav();
  const { prices, error, retry } = useCenterPrices();
  const quote = rows && prices && quoteOrder(rows, prices);

  return (
    <>
      <CaptionedCard caption={t('Материал · хэрэглэгчийн зарласан хэмжээ')}>
        <Loaded loading={!quote} error={error} onRetry={retry} color={CTR_ACCENT.fg}>
          {quote?.lines.map((line, index) => (
            <PriceRow key={index} line={line} index={index} />
          ))}
        </Loaded>
      </CaptionedCard>
      <View style={styles.panel}>
        <HStack gap={SP.sm} justify="space-between">
          <Text style={styles.panelLabel}>{t('Таны төлөх дүн')}</Text>
          <Text style={styles.sum}>{quote ? fmtMnt(quote.payable) : '…'}</Text>
        </HStack>
        {quote && quote.platformValue !== quote.payable ? (
          <HStack gap={SP.sm} justify="space-between">
            <Text style={TYPE.caption}>{t('Платформын үнэлэмж')}</Text>
            <Text style={TYPE.caption}>{fmtMnt(quote.platformValue)}</Text>
          </HStack>
        ) : null}
      </View>
      {quote && quote.unlisted > 0 ? (
        <Tap onPress={() => go('/ctr/buylist')}>
          <NoteBlock tone="amber">
            {`${quote.unlisted} ${t('материалыг ханшдаа оруулаагүй тул платформын үнээр тооцогдоно. Дахиврын ханшаа тохируулах →', quote.unlisted)}`}
          </NoteBlock>
        </Tap>
      ) : null}
    </>
  );
}

function PriceRow({ line, index }: { line: PriceLine; index: number }) {
  const t = useT();
  const source = line.own ? t('Таны ханш') : t('Платформын ханш');
  const quantity = `${groupDigits(line.quantity)} ${formatUnit(line.unit)}`;

  return (
    <HStack gap={10}>
      {line.material ? <MaterialIcon material={line.material} index={index} size={34} /> : null}
      <View style={styles.column}>
        <Text numberOfLines={1} style={TYPE.mediumLg}>
          {line.name}
        </Text>
        <Text style={TYPE.caption}>
          {`${source} ${formatPricePerUnit(line.price, line.unit)} · ~${quantity}`}
        </Text>
      </View>
      <Text style={TYPE.strong}>{fmtMnt(line.total)}</Text>
    </HStack>
  );
}

/** What the buying point earns by taking a haul away. */
export function HaulPayout({ amount }: { amount: number }) {
  const t = useT();

  return (
    <HStack style={styles.panel}>
      <View style={styles.column}>
        <Text style={styles.panelLabel}>{t('Танд орох орлого')}</Text>
        <Text style={styles.sum}>{fmtMnt(amount)}</Text>
      </View>
      <Text style={styles.aside}>{`${t('Хог ачуулсны')}\n${t('төлбөр')}`}</Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 2 },
  panel: { gap: 6, padding: 14, borderRadius: RADIUS.lg, backgroundColor: CTR_ACCENT.soft },
  panelLabel: { ...TYPE.mediumSm, flexShrink: 1 },
  sum: { ...TYPE.title, color: CTR_ACCENT.fg },
  aside: { ...TYPE.caption, textAlign: 'right' },
});
