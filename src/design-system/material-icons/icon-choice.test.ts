import { ICON_COMPONENTS } from './glyphs';
import { effectiveIconId, iconKeyForMaterial, type IconSubject } from './icon-choice';

test.each<[string, IconSubject, string]>([
  ['its own key wins over its name', { icon: 'Recycle', name: 'Цаас' }, 'Recycle'],
  ['keys are case-sensitive', { icon: 'recycle', name: 'Цаас' }, 'Newspaper'],
  ['an inherited property is no key', { icon: 'constructor' }, 'Package'],
  ['a Latin term hits as a word', { name: 'PET лонх' }, 'CupSoda'],
  ['Cyrillic letters end a Latin word', { name: 'PETсав' }, 'CupSoda'],
  ['a Latin term misses inside a word', { name: 'Petrol scanner pet_1' }, 'Package'],
  ['a Cyrillic term hits inside a word', { name: 'Хэмжээ' }, 'Beaker'],
  ['rules go in table order, not word order', { name: 'Хайрцаг картон' }, 'PackageOpen'],
  ['rules on the name precede the category', { name: 'Дугуй', category: 'PET' }, 'Disc2'],
  ['rules on the category precede terms', { name: 'Хуванцар сав', category: 'PET' }, 'CupSoda'],
  ['the longest term wins', { name: 'Шил, хуванцар' }, 'ShoppingBag'],
  ['of equal terms the earlier wins', { name: 'хог органик' }, 'Hammer'],
  ['terms on the name precede the category', { name: 'Шил', category: 'Хуванцар' }, 'GlassWater'],
  [
    'the category serves when the name says nothing',
    { name: 'Сав', category: 'Цаас' },
    'Newspaper',
  ],
])('icon of a material: %s', (_, material, key) => {
  expect(iconKeyForMaterial(material)).toBe(key);
});

test.each([
  ['📦', '📦'],
  ['📦 хайрцаг', '📦 хайрцаг'],
  ['7', 'GlassWater'],
  ['#', 'GlassWater'],
  ['', 'GlassWater'],
])('a glass material with the stored icon "%s" shows %s', (icon, shown) => {
  expect(effectiveIconId({ icon, name: 'Шил' })).toBe(shown);
});

test('each of the 183 keys has a glyph of its own', () => {
  expect(new Set(Object.values(ICON_COMPONENTS)).size).toBe(183);
});
