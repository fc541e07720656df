/**
 * Gives the English for choosing, searching and marking an address, keyed by the exact Mongolian
 * text. Its first twelve entries, from the province label to the advice on continuing, match those
 * in ADDRESS_AND_CONTACT word for word, so if both tables are merged the order makes no difference
 * until one copy is edited alone; after that the later table wins. Punctuation is part of a key:
 * the colon in "Сонгосон хаяг:" and the brackets in "(заавал биш)" must be there for a lookup to
 * match. Single words such as Өргөрөг need no quotes because Cyrillic letters are valid in
 * JavaScript identifiers.
 */
export const ADDRESSES = {
  'Аймаг / хот': 'Province / city',
  'Аймаг / хот сонгох': 'Choose a province or city',
  'Сонгоно уу': 'Please choose',
  Хороо: 'Khoroo',
  'Хороо сонгох': 'Choose a khoroo',
  'Эхлээд дүүргээ сонгоно уу': 'Choose your district first',
  Сум: 'Soum',
  'Сум сонгох': 'Choose a soum',
  'Дэлгэрэнгүй хаяг': 'Address details',
  'Жишээ: 12-р байр, 4 тоот': 'Example: building 12, flat 4',
  'Хадгалахын тулд аймаг/хот, дүүрэг эсвэл сумаа сонгоно уу.':
    'To save, choose your province/city and then your district or soum.',
  'Үргэлжлүүлэхийн тулд аймаг/хот, дүүрэг эсвэл сумаа сонгоно уу.':
    'To continue, choose your province/city and then your district or soum.',
  'Газрын зураг гарсангүй': 'The map could not load',
  'Аппыг хааж дахин нээнэ үү.': 'Please close the app and open it again.',
  'Газрын зураг дээрх байршил': 'Map location',
  'Хаягаа хайх (гудамж, байр, дугаар)…': 'Search address (street, building, no.)…',
  'Хаягийн нэр автоматаар тодорхойлогдсонгүй — гараар засаж болно.':
    "The address name couldn't be resolved automatically — you can edit it by hand.",
  'Бүртгээгүй байна': 'Not registered',
  'Хаяг нэмэх': 'Add address',
  'Сонгосон хаяг:': 'Selected address:',
  'Газрын зураг дээр дарж байршлаа тэмдэглэнэ үү.': 'Tap the map to mark your location.',
  'Хаягаа жагсаалтаас сонгох эсвэл газрын зураг дээр дарж тэмдэглэнэ үү. Байршил хэвээрээ бол саарал цэг дээр дарна уу.':
    'Choose your address from the list, or tap the map to mark it. If the place is the same, tap the grey dot.',
  'Координатаа гараар оруулах': 'Enter coordinates by hand',
  'Координат оруулахыг хаах': 'Close manual coordinates',
  Өргөрөг: 'Latitude',
  Уртраг: 'Longitude',
  'Үндсэн хаягаа бүртгээрэй. Захиалга, очиж авах үйлчилгээ энэ байршилд суурилна.':
    'Register your main address. Orders and pickups are based on this location.',
  'Ажлын хаяг': 'Work address',
  'Хувийн хаяг': 'Personal address',
  '(заавал биш)': '(optional)',
  Жагсаалт: 'List',
  'Газрын зураг': 'Map',
};
