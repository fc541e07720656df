import type { App } from './app';
import { expect } from './test';

export const BAGS = 'Дахивар савлах уут';
export const CUP = 'Дулаан барьдаг аяга';
export const GLOVES = 'Ажлын бээлий';
export const NOTEBOOK = 'Дахин боловсруулсан дэвтэр';

export const searchBox = (app: App) => app.field('Бараа хайх…');

/** Opens the catalogue from a home screen. */
export const openShop = (app: App) =>
  app
    .button(/^Дэлгүүр/)
    .first()
    .click();

/** Finds a product in the catalogue and opens its sheet. */
export async function openProduct(app: App, name: string) {
  await searchBox(app).fill(name);
  await app.press(`${name} — Үзэх`);
  return app.role('dialog', name);
}

export async function addToCart(app: App, name: string, qty = 1) {
  const sheet = await openProduct(app, name);
  for (let shown = 1; shown < qty; shown += 1) await app.press('Нэмэх');
  await app.press('Сагсанд нэмэх');
  await expect(sheet).toHaveCount(0);
}
