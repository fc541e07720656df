/**
 * Gives the English for a home screen: news, today's rates, nearby centers and recent activity.
 * The empty activity list has two texts, one for recyclables received and one for recyclables
 * handed in, so the two must not be swapped; a failed load has a third, which keeps an error
 * distinct from an empty list. "Маршрут" has the same English in MAP_LINKS_AND_DISTRICTS.
 */
export const HOUSEHOLD = {
  'Мэдээ мэдээлэл': 'News & updates',
  'Өнөөдрийн ханш': "Today's quotation",
  Бүгдийг: 'See all',
  'Сүүлийн үйл ажиллагаа': 'Recent activity',
  'Ойролцоох цэгүүд': 'Nearby centers',
  'Дахивраа тушааж ирээдүйгээ хамгаалж ногооруулаарай':
    'Hand in your recyclables to protect our future and keep it green',
  'Үйл ажиллагааг уншиж чадсангүй.': "Couldn't load recent activity.",
  'Хүлээн авсан дахивар энд харагдана.': 'Recyclables you receive will appear here.',
  'Тушаасан дахивар тань энд харагдана.': 'Recyclables you hand in will appear here.',
  'Дахивар тушаах, хог ачуулах, оноо, түүх — бүх үйлчилгээ эндээс нэг товшилтод.':
    'Hand in recyclables, book a pickup, check points and history — every service is one tap away.',
  Маршрут: 'Route',
  Ханш: 'Rate',
};
