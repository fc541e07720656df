// The default fees, as fractions. They live here because the agreements and the terms quote them.

/** The share of a settlement that the producer does not receive: platform and payment fee together. */
export const COMMISSION_RATE = 0.05;
export const PAYOUT_BYL_FEE_RATE = 0.01;
export const HAUL_COMMISSION_RATE = 0.1;

const percent = (rate: number) => `${Number((rate * 100).toFixed(2))}%`;

/** The same rates as a text shows them: "5%". */
export const QUOTED_FEES = {
  commission: percent(COMMISSION_RATE),
  payout: percent(PAYOUT_BYL_FEE_RATE),
  haul: percent(HAUL_COMMISSION_RATE),
};
