import { groupItems } from './item-groups';

test('items are sorted by icon, and a device that a category offers is listed nowhere', () => {
  const phone = { name: 'Хуучин утас' };
  const headphones = { name: 'Бусад', icon: 'Headphones' };
  const phoneBox = { name: 'Гар утас', icon: 'Package' };
  const items = [phone, headphones, phoneBox];

  expect(groupItems(items, [])).toEqual({
    electronics: [phone, headphones],
    recyclables: [phoneBox],
  });
  expect(groupItems(items, [{ name: 'Гар утас' }]).electronics).toEqual([headphones]);
});
