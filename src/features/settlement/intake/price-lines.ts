import { formatPricePerUnit } from '@/core/format/units';
import type { Translate } from '@/core/language/translate';
import { platformPriceMnt, variantPriceKey, type CenterPrices } from '@/domain/orders/prices';

import type { IntakeLine } from './intake-lines';

/** The price that a line is taken at, and the platform's beside it where the two differ. */
export function priceLines(
  { material: { matId, unit }, variant = '' }: Pick<IntakeLine, 'material' | 'variant'>,
  { ownPrices, rates }: Pick<CenterPrices, 'ownPrices' | 'rates'>,
  t: Translate,
): { main: string; comparison?: string } {
  const own = ownPrices.get(variantPriceKey(matId, variant)) ?? ownPrices.get(matId);
  const platform = platformPriceMnt(rates, matId);
  const platformLine = `${t('Платформын ханш')} ${formatPricePerUnit(platform, unit)}`;
  if (own === undefined) return { main: platformLine };

  const differs = platform !== undefined && platform !== own;
  return {
    main: `${t('Таны ханш')} ${formatPricePerUnit(own, unit)}`,
    comparison: differs ? platformLine : undefined,
  };
}
