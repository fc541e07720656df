import { StyleSheet, View } from 'react-native';

import { dotted } from '@/core/format/join';
import { fmtMntAfter } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useRowsMoved } from '@/core/use-rows-moved';
import {
  Divider,
  ErrorNote,
  IconCreditCard,
  IconStar,
  InfoRow,
  Loaded,
  PrimaryButton,
  RowGuard,
} from '@/design-system';
import { TOKENS } from '@/design-system/theme';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';
import { PaymentSplit } from '@/widgets/wallet/payment-split';

import { CartLineRow } from './cart-line-row';
import { FulfillmentBlock } from './fulfillment-block';
import type { Shop } from './use-shop';

/** The cart's lines, the pickup or delivery choice, the totals and the pay button. */
export function CartPanel({ shop }: { shop: Shop }) {
  const t = useT();
  const { settings } = shop;
  const moved = useRowsMoved(shop.lines.map(({ product }) => product.productId));
  if (shop.lines.length === 0) {
    const { loading, error, retry } = shop.catalogue;
    const empty = (
      <ShellEmptyState text={t('Сагс хоосон байна. Бараа сонгож сагсандаа нэмнэ үү.')} />
    );
    if (shop.count === 0) return empty;
    return (
      <Loaded loading={loading} error={error} onRetry={retry}>
        {empty}
      </Loaded>
    );
  }

  return (
    <>
      {shop.lines.map((line) => (
        <RowGuard key={line.product.productId} moved={moved}>
          <CartLineRow line={line} onQty={(qty) => shop.cart.setQty(line.product.productId, qty)} />
        </RowGuard>
      ))}
      <Divider />
      <Loaded loading={settings.loading} error={settings.error} onRetry={settings.retry}>
        <FulfillmentBlock delivery={shop.delivery} accent={shop.accent} />
        <Totals shop={shop} />
        <ErrorNote>{shop.checkout.error}</ErrorNote>
        <PayButton shop={shop} />
      </Loaded>
    </>
  );
}

function Totals({ shop }: { shop: Shop }) {
  const t = useT();
  const { delivery } = shop;

  return (
    <View style={styles.totals}>
      <InfoRow label={t('Дүн')} value={fmtMntAfter(shop.subtotal)} />
      {delivery.fulfillment === 'delivery' ? (
        <InfoRow label={t('Хүргэлт')} value={fmtMntAfter(delivery.feeMnt)} />
      ) : null}
      <PaymentSplit
        balance={shop.pointsBalance}
        mode={shop.payMode}
        onChange={shop.setPayMode}
        split={shop.split}
        accentFg={shop.accent.fg}
      />
    </View>
  );
}

function PayButton({ shop: { split, accent, checkout } }: { shop: Shop }) {
  const t = useT();
  const pointsOnly = split.dueMnt === 0 && split.pointsToRedeem > 0;
  const Glyph = pointsOnly ? IconStar : IconCreditCard;
  const label = pointsOnly ? t('Оноогоор төлөх') : dotted(t('Төлөх'), fmtMntAfter(split.dueMnt));

  return (
    <PrimaryButton
      accent={accent.fg}
      busy={checkout.busy}
      leadingIcon={<Glyph size={18} color={TOKENS.onBrand} />}
      onPress={checkout.run}
    >
      {label}
    </PrimaryButton>
  );
}

const styles = StyleSheet.create({
  totals: { gap: 4 },
});
