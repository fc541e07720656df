/**
 * Holds the English for the device price list and for the editor of its price tree. The editor
 * texts describe one price rule: two equal numbers mean a fixed price, two different ones a range,
 * and two empty fields a row that only groups others. So 5000 and 5000 reads as fixed, 3000 and
 * 5000 as a range, while 3000 alone or 5000 with 3000 above it has its own error text. Lowercase
 * entries such as "categories added" and "inside" are pieces of a longer line, so they take no
 * capital or full stop. The pairs of DEVICES are repeated here with the same English.
 */
export const DEVICE_PRICES = {
  'Электрон хог хаягдал': 'E-waste',
  'Эвдэрсэн утас, таблет, компьютероо бид худалдаж авдаг. Өөрийнхөө хэрэгслийг доороос олоорой.':
    'We buy broken phones, tablets and computers. Find your device below.',
  Ойролцоогоор: 'Roughly',
  'Аль нь вэ?': 'Which one?',
  'Юу тушаах вэ?': 'What are you handing in?',
  'Энэ бол жишиг үнэ. Бодит үнийг цэг дээр хэрэгслийг харж тогтооно.':
    'This is a reference price. The real price is set at the point after the device is inspected.',
  'Мэдээлэл алга': 'Nothing here yet',
  'Үнийн жагсаалт удахгүй нэмэгдэнэ.': 'The price list is coming soon.',
  'Таньж чадахгүй байна уу?': 'Not sure what it is?',
  'Хэрэгслийнхээ зургийг Facebook чатаар илгээнэ үү. Бид хараад үнийг нь хэлнэ.':
    'Send a photo of your device over Facebook chat. We will look and tell you the price.',
  'ангилал нэмэгдлээ': 'categories added',
  'Үнийг хоёуланг нь бөглөнө үү, эсвэл хоёуланг нь хоосон үлдээнэ үү.':
    'Fill in both prices, or leave both empty.',
  'Дээд үнэ доод үнээс бага байж болохгүй.': 'The upper price cannot be below the lower one.',
  'Утас, таблет, компьютерийн задардаг үнийн мод':
    'The drill-down price tree for phones, tablets and computers',
  'Жишиг мод нэмэх': 'Add a starter tree',
  эрэмбэ: 'order',
  'Үнэгүй — зөвхөн бүлэг': 'No price — group only',
  'Энэ бол сүүлийн түвшин. Дотор нь задлах бол доорх товчоор нэмнэ үү.':
    'This is the last level. To split it further, add items inside with the button below.',
  'Шинэ дээд ангилал нэмэх': 'Add a top-level category',
  Хаана: 'Where',
  'Жишээ: Android утас': 'Example: Android phone',
  'Жишээ: Дэлгэц нь хагарсан ч асдаг': 'Example: cracked screen but still turns on',
  'Доод үнэ (₮) — бүлэг бол хоосон': 'Lower price (₮) — leave empty for a group',
  'Зураг ачаалагдлаа': 'Image uploaded',
  'Энд ангилал алга. Доорх товчоор нэмнэ үү.': 'No categories here. Add one with the button below.',
  дотор: 'inside',
  'дотор нэмэх': 'add inside',
  'Хаана байрлах вэ': 'Where does it sit',
  'Дээд түвшин (юуны ч дотор биш)': 'Top level (not inside anything)',
  'Зураг (заавал биш) — аппад харагдана': 'Image (optional) — shown in the app',
  'Зураг хасах': 'Remove photo',
  'Эрэмбэ (жижиг тоо дээшээ)': 'Order (smaller goes first)',
  'Устгах уу': 'Delete it',
  'Энэ ангилал аппаас алга болно. Доторх ангиллуудыг эхлээд устгасан байх ёстой.':
    'This category disappears from the app. Delete the categories inside it first.',
  'Мөр дээр дарвал дотогш орно. Үнийг хоёр тоогоор өгнө — тэнцүү бол тогтмол үнэ, ялгаатай бол хүрээ. Хоёуланг нь хоосон үлдээвэл зөвхөн бүлэг болно. Зураг нэмбэл аппад тэр зураг харагдана.':
    'Tap a row to go inside. Give the price as two numbers — equal means a fixed price, different means a range. Leave both empty for a group-only row. Add an image and the app shows it.',
};
