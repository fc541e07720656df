/**
 * Gives the English for map buttons, general and network errors, and district names. The names are
 * spelled out in Latin letters rather than translated. "Хан-Уул" needs quotes because of its
 * hyphen; the one-word names are valid identifiers and give the same string keys without them.
 * Each key has to match the district name letter for letter to be found.
 */
export const MAP_LINKS_AND_DISTRICTS = {
  'Google Maps-аар харах': 'View in Google Maps',
  'Зам заах': 'Directions',
  Маршрут: 'Route',
  'Алдаа гарлаа': 'Something went wrong',
  'Сүлжээнд холбогдож чадсангүй. Холболтоо шалгаад дахин оролдоно уу.':
    "Couldn't connect to the network. Check your connection and try again.",
  'Тусламж авах': 'Get help',
  Сүхбаатар: 'Sukhbaatar',
  Баянзүрх: 'Bayanzurkh',
  Чингэлтэй: 'Chingeltei',
  'Хан-Уул': 'Khan-Uul',
  Сонгинохайрхан: 'Songinokhairkhan',
  Баянгол: 'Bayangol',
  Налайх: 'Nalaikh',
  Багануур: 'Baganuur',
  Багахангай: 'Bagakhangai',
};
