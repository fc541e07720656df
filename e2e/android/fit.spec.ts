// What the sweep cannot see, because it neither types nor presses.
import { seededOrderId } from '../../dev-backend/seed/orders/ids';
import { wrap } from './phone/paragraph';
import { SCREEN } from './phone/screen';
import { isField, isText, nameOf, roleOf } from './phone/view';
import { expect, test } from './test';

const QUANTITY = '1250.75';
const CARET_WIDTH = 2;

const QUANTITY_FIELDS = [
  ['center', `/ctr/pickup/${seededOrderId('orgClaimed')}/intake`, 'Зэс'],
  ['org', '/org/create', 'Хэмжээ'],
] as const;

for (const [who, path, label] of QUANTITY_FIELDS) {
  test(`${path} shows all of the quantity ${QUANTITY}`, async ({ phone }) => {
    phone.prepare(who);
    await phone.launch({ link: `velmora://${path}` });
    await phone.tap(
      await phone.find(
        'copper',
        (view) => roleOf(view) === 'checkbox' && /^Зэс/.test(nameOf(view)),
      ),
    );
    await phone.fill({ [label]: QUANTITY });

    const { paragraph, inner } = await phone.find(
      'the quantity',
      (view) => isField(view) && view.paragraph?.text === QUANTITY,
    );
    expect(paragraph && wrap(paragraph, Infinity).width).toBeLessThan(inner.width - CARET_WIDTH);
  });
}

test('the tour scrolls to a target below the fold', async ({ phone }) => {
  phone.prepare('center', { firstRun: true });
  await phone.launch();
  const target = await phone.find(
    'the route',
    (view) => isText(view) && nameOf(view) === 'Портер · 2 зогсоол',
  );
  expect(phone.centreOf(target).y).toBeGreaterThan(SCREEN.height);

  await phone.press('Цааш');

  await phone.sees('2 / 2');
  await expect.poll(() => phone.centreOf(target).y).toBeLessThan(SCREEN.height);
  expect(phone.centreOf(target).y).toBeGreaterThan(0);
});
