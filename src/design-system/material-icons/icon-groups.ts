import { ICON_COMPONENTS, type IconKey } from './glyphs';
import { looksLikeIconKey } from './icon-choice';
import { ICON_TERMS } from './icon-terms';

export interface IconGroup {
  /** In Mongolian. */
  title: string;
  keys: IconKey[];
}

const ICON_KEYS = Object.keys(ICON_COMPONENTS).filter(looksLikeIconKey);

/** The catalogue is written group by group, so each group is known by its first key. */
const GROUP_STARTS: [title: string, first: IconKey][] = [
  ['Сав, баглаа боодол', 'Package'],
  ['Шил, шингэн', 'GlassWater'],
  ['Төмөрлөг, эд анги', 'Nut'],
  ['Цаас, ном, баримт', 'Newspaper'],
  ['Цахилгаан бараа', 'Smartphone'],
  ['Гэр ахуйн цахилгаан', 'Refrigerator'],
  ['Батарей, эрчим хүч', 'Battery'],
  ['Хувцас, хэрэглэл', 'Shirt'],
  ['Тавилга', 'Sofa'],
  ['Барилга, багаж', 'BrickWall'],
  ['Тээвэр', 'Car'],
  ['Хүнс, ургамал', 'Apple'],
  ['Мөнгө, тэмдэг', 'Coins'],
  ['Бусад', 'Recycle'],
];

const starts = GROUP_STARTS.map(([, first]) => ICON_KEYS.indexOf(first));

const ICON_GROUPS: readonly IconGroup[] = GROUP_STARTS.map(([title], index) => ({
  title,
  keys: ICON_KEYS.slice(starts[index], starts[index + 1]),
}));

function searchText(key: IconKey, groupTitle: string): string {
  const terms = ICON_TERMS.filter(([, termKey]) => termKey === key).map(([term]) => term);
  return [key, groupTitle, ...terms].join(' ').toLowerCase();
}

let searchTexts: Map<IconKey, string> | undefined;

/** The groups with those of their keys whose name, group title or terms hold the query. */
export function searchIconGroups(query: string): readonly IconGroup[] {
  const sought = query.trim().toLowerCase();
  if (!sought) return ICON_GROUPS;

  const texts = (searchTexts ??= new Map(
    ICON_GROUPS.flatMap(({ title, keys }) => keys.map((key) => [key, searchText(key, title)])),
  ));
  return ICON_GROUPS.map(({ title, keys }) => ({
    title,
    keys: keys.filter((key) => texts.get(key)?.includes(sought)),
  })).filter(({ keys }) => keys.length > 0);
}
