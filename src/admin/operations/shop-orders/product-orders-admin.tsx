/*
 * Shows the shop orders as cards and lets staff mark a paid one as fulfilled. The live list passes
 * first through the status chips and then through the search, and what remains becomes the rows.
 * The row action sends the order's id to the server; the screen does not change the order itself.
 */
import {
  AdminListScreen,
  ALL,
  figure,
  OptionChips,
  useMatches,
  useRowAction,
  useSearch,
  useStatusFilter,
} from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import type { ProductOrder } from '@/domain/shop/records';

import { adminFulfillProductOrder } from './calls';
import { useAllProductOrders } from './queries';
import { ShopOrderCard } from './shop-order-card';
import { SHOP_ORDER_CHIPS, shopOrderSearchTexts } from './shop-order-rules';

/**
 * Serves as both the row key and the id by which the action knows its order.
 */
const idOf = ({ orderId }: ProductOrder) => orderId;

/** Where staff mark a paid shop order as handed over or sent. */
export function ProductOrdersAdmin() {
  const t = useT();
  const list = useAllProductOrders();
  const search = useSearch(t('ID, худалдан авагч, бараагаар хайх…'));
  // `rows` holds the orders under the chosen chip. A chip whose count is 0 shows no number.
  const { chosen, choose, rows, countOf } = useStatusFilter(list.rows);
  const shown = useMatches(rows, search, shopOrderSearchTexts);
  const fulfil = useRowAction({
    list,
    idOf,
    exclusive: true,
    act: ({ orderId }) => adminFulfillProductOrder({ orderId }),
    done: t('Захиалга биелүүлсэн'),
    failed: 'Алдаа гарлаа.',
  });
  // Counts all orders received, whatever the chip and the search leave in view.
  const total = list.rows.length;

  return (
    <AdminListScreen
      separate
      title={t('Дэлгүүрийн захиалга')}
      subtitle={list.loading ? undefined : `${figure(list, total)} ${t('захиалга', total)}`}
      search={search}
      header={
        <OptionChips
          options={[ALL, ...SHOP_ORDER_CHIPS]}
          value={chosen}
          onChange={choose}
          countOf={(chip) => (countOf(chip) > 0 ? `· ${figure(list, countOf(chip))}` : undefined)}
        />
      }
      read={list}
      rows={shown}
      keyOf={idOf}
      renderRow={(order) => (
        <ShopOrderCard order={order} busy={fulfil.isBusy(order)} onFulfil={fulfil.run} />
      )}
      empty={t('Захиалга алга.')}
      errorText={t('Захиалга ачаалахад алдаа гарлаа.')}
    />
  );
}
