/*
 * Builds a fixed table of addresses, each with a readable line, coordinates and the parts of the
 * address. Other seed code picks entries by key, and the keys also limit what an order story may
 * give as its `place`.
 */
import { districtName, type DistrictKey } from '@/domain/platform/geography';

/**
 * Takes latitude before longitude; both are plain numbers, so a swap would pass the type check.
 * The aimag is fixed, so this suits only addresses within the capital.
 */
function place(name: string, district: DistrictKey, khoroo: number, lat: number, lng: number) {
  // For `sansar` this starts 'Сансар, 4-р хороо', followed by the district's name looked up from
  // 'BZD'.
  const formatted = `${name}, ${khoroo}-р хороо, ${districtName(district)} дүүрэг, Улаанбаатар`;
  return { formatted, lat, lng, aimag: 'Улаанбаатар', district, khoroo };
}

/** Addresses around Ulaanbaatar: where the seeded accounts live, and all that the geocoder knows. */
export const PLACES = {
  square: place('Сүхбаатарын талбай', 'SBD', 6, 47.9189, 106.9176),
  seoulStreet: place('Сөүлийн гудамж', 'SBD', 4, 47.9135, 106.9052),
  university: place('Их сургуулийн гудамж', 'SBD', 8, 47.9231, 106.9213),
  hundredHomes: place('100 айл', 'SBD', 11, 47.9338, 106.9272),
  departmentStore: place('Улсын их дэлгүүр', 'CHD', 3, 47.9171, 106.9061),
  denjiinMyanga: place('Дэнжийн мянга', 'CHD', 10, 47.9436, 106.9068),
  gandan: place('Гандантэгчэнлин хийд', 'BGD', 16, 47.923, 106.8949),
  thirdDistrict: place('3, 4-р хороолол', 'BGD', 13, 47.9226, 106.8702),
  railwayStation: place('Төмөр замын вокзал', 'BGD', 1, 47.9086, 106.8838),
  sansar: place('Сансар', 'BZD', 4, 47.9247, 106.9421),
  narantuul: place('Нарантуул зах', 'BZD', 14, 47.9095, 106.9478),
  amgalan: place('Амгалан', 'BZD', 8, 47.9082, 107.0105),
  zaisan: place('Зайсан толгой', 'HUD', 11, 47.8843, 106.9156),
  stadium: place('Төв цэнгэлдэх хүрээлэн', 'HUD', 15, 47.9022, 106.9163),
  yarmag: place('Яармаг', 'HUD', 4, 47.8689, 106.8212),
  kharkhorin: place('Хархорин зах', 'SHD', 19, 47.9103, 106.8372),
  nalaikh: place('Налайхын төв', 'NLH', 2, 47.7718, 107.2539),
};
