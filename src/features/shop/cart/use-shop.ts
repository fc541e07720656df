import { useState } from 'react';

import { sumBy } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useAppNav, useNav } from '@/core/navigation/use-nav';
import { useAction } from '@/core/use-action';
import { useNoAnswerExit, useToast } from '@/design-system';
import { roleAccent } from '@/design-system/theme';
import { splitPayment, type PayMode } from '@/domain/payments/points';
import { usePurchase } from '@/domain/payments/use-purchase';
import { useLandingStats } from '@/domain/platform/queries';
import { placeProductOrder, PRODUCT_SALE } from '@/domain/shop/place-order';
import { useProductOrder } from '@/domain/shop/queries';
import { usePointsBalance } from '@/domain/wallet/queries';

import { ORDERS_HREF_FOR_ROLE, type ShopRole } from '../paths';
import { useCartLines } from '../use-cart-lines';
import { useDelivery } from './use-delivery';

/** The cart, the buyer's choices and the checkout. Amounts are a preview: the server prices the order. */
export function useShop(role: ShopRole) {
  const t = useT();
  const toast = useToast();
  // A paid order is shown even to a buyer who has left the cart.
  const { go } = useAppNav();
  const { go: goFromCart } = useNav();
  const { stats, ...settings } = useLandingStats();
  const { cart, lines, count, catalogue } = useCartLines();
  const delivery = useDelivery();
  const [payMode, setPayMode] = useState<PayMode>('money');

  const purchase = usePurchase({
    ...PRODUCT_SALE,
    subject: 'cart',
    onPaid() {
      cart.clear();
      toast.success(t('Захиалга баталгаажлаа'));
      // Who no longer waits for the payment stays where they are.
      if (checkout.busy) go(ORDERS_HREF_FOR_ROLE[role]);
    },
  });

  const { fulfillment, effectiveAddr } = delivery;
  const deliveryAddress = fulfillment === 'delivery' ? effectiveAddr : null;
  const items = lines.map(({ product, qty }) => ({ productId: product.productId, qty }));
  const request = { items, fulfillment, deliveryAddress };

  // Paying again goes on with the unpaid order or cancels it, so the points that it holds count.
  const { order: unpaid } = useProductOrder(purchase.unpaid?.id);
  const pointsBalance = (usePointsBalance() ?? 0) + (unpaid?.pointsRedeemed ?? 0);
  const subtotal = sumBy(lines, ({ lineMnt }) => lineMnt);
  // The split is taken on the goods alone, so points never pay the delivery fee.
  const goods = splitPayment(subtotal, pointsBalance, payMode, stats);
  const split = { ...goods, dueMnt: goods.dueMnt + delivery.feeMnt };

  async function order() {
    if (lines.length === 0) return;
    if (deliveryAddress === undefined) throw new Error('Хүргэлтийн хаягаа оруулна уу.');
    const { pointsToRedeem, dueMnt } = split;
    // An unpaid order goes on only for the amounts that are shown now.
    await purchase.pay(JSON.stringify([request, pointsToRedeem, dueMnt]), () =>
      placeProductOrder({ ...request, deliveryAddress, pointsToRedeem }),
    );
  }

  const checkout = useAction(order, 'Захиалга үүсгэхэд алдаа гарлаа.', {
    subject: 'cart',
    onError: useNoAnswerExit(() => goFromCart(ORDERS_HREF_FOR_ROLE[role])),
  });

  return {
    accent: roleAccent(role),
    cart,
    lines,
    count,
    catalogue,
    settings,
    delivery,
    subtotal,
    pointsBalance,
    payMode,
    setPayMode,
    split,
    checkout,
  };
}

export type Shop = ReturnType<typeof useShop>;
