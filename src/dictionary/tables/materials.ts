/**
 * Gives the English for the material price list and its breakdown by size. The texts keep two
 * prices apart: the platform's reference price, and a price that a recycling point has set for a
 * size, which is the one used at hand-in. An edit must keep that order of precedence, since it
 * tells people which amount to expect.
 */
export const MATERIALS = {
  'Задаргаа алга.': 'No breakdown available.',
  'Үнийн мэдээлэл алга.': 'No price info.',
  'Бүх ханш': 'All rates',
  'Хэмжээний задаргаа': 'Size breakdown',
  'Платформын өнөөдрийн үнэ. Зарим материал хэмжээгээрээ өөр үнэтэй — тэдгээрийг дарж үзнэ үү.':
    "Today's platform prices. Some materials are priced by size — tap those to see the sizes.",
  'Хэмжээ бүрийн үнэ харах': 'See the price for each size',
  'Эдгээр нь платформын жишиг үнэ. Цэг тухайн хэмжээнд өөрийн үнэ тогтоосон бол тушаахад тэр үнээр тооцогдоно.':
    "These are the platform's reference prices. If the recycling point has set its own price for a size, that price is used when you hand it in.",
};
