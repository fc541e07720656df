/**
 * Gives the English for the list where someone finds a broken device and sees a rough price for
 * it. The wording keeps the figure a reference only, because the real price is set once the device
 * has been inspected at the point; a translation that sounds like a firm offer would change that
 * meaning. The same pairs stand in DEVICE_PRICES, so an edit to one belongs in the other too.
 */
export const DEVICES = {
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
};
