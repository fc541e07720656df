import { sumBy } from '@/core/format/numbers';
import { centerBuyPrices, effectiveCenterPriceMnt, platformPriceMnt } from '@/domain/orders/prices';
import type { SettlementIntake } from '@/domain/settlement/calls';

import { fromNow, now } from '../../engine/clock';
import type { Account } from '../../engine/handlers';
import { newId } from '../../engine/ids';
import { refuse } from '../../engine/refusal';
import { setting } from '../../engine/settings';
import { nameOf, type User } from '../../engine/users';
import { currentRates, requireLine } from '../orders/catalogue';
import type { StoredSettlement } from './store';

function priceLines(center: Account, lines: SettlementIntake['items']) {
  const rates = currentRates();
  const ownPrices = centerBuyPrices(center.profile.buyList);

  return lines.map(({ materialId, quantity, variantLabel }) => {
    const material = requireLine(materialId, quantity);
    const rate = effectiveCenterPriceMnt(
      materialId,
      ownPrices,
      platformPriceMnt(rates, materialId),
      variantLabel,
    );
    return {
      materialId,
      materialName: material.name,
      unit: material.unit,
      quantity,
      variantLabel,
      rateSnapshotMnt: rate,
      lineTotalMnt: Math.round(rate * quantity),
    };
  });
}

/** A new settlement of either kind: the lines at the buying point's prices, and a fresh token. */
export function newSettlement(
  center: Account,
  producer: User,
  intake: SettlementIntake,
): StoredSettlement {
  if (!intake.items?.length) refuse('invalid-argument', 'Дор хаяж нэг материал оруулна уу.');
  if (intake.evidencePhotoUrls?.length !== intake.items.length) {
    refuse('invalid-argument', 'Материал бүрд нэг зураг хавсаргана уу.');
  }
  const items = priceLines(center, intake.items);
  const totalMnt = sumBy(items, (item) => item.lineTotalMnt);
  if (totalMnt <= 0) refuse('failed-precondition', 'Нийт дүн 0-ээс их байх ёстой.');

  return {
    status: 'pending',
    centerId: center.uid,
    producerName: nameOf(producer),
    producerPhone: producer.phone,
    items,
    evidencePhotos: intake.evidencePhotoUrls,
    totalMnt,
    qrToken: newId(12),
    qrExpiresAt: fromNow({ minutes: setting('qrTokenTtlMinutes') }),
    createdAt: now(),
  };
}
