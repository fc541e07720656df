import { control } from '../../dev-backend/control';
import { seededOrderId, seededSettlementId } from '../../dev-backend/seed/orders/ids';
import type { App } from './app';

/** The token that a settlement's QR holds. */
export const tokenOf = (path: string) => String(control.get(path)?.qrToken);

/** The buying point's screen of a seeded order's settlement. */
export const pickupQrPath = (story: Parameters<typeof seededOrderId>[0]) =>
  `/ctr/pickup/${seededOrderId(story)}/qr?verifId=${seededSettlementId(story)}`;

/** Types a settlement's code into the open scanner. */
export async function typeCode(app: App, code: string) {
  await app.press('Код гараар оруулах');
  await app.field('Кодыг буулгана уу').fill(code);
  await app.press('Үргэлжлүүлэх');
}
