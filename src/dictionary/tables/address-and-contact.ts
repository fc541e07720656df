/**
 * Maps Mongolian text to English for picking an address and for changing an e-mail or phone number
 * by a 6-digit code. The first twelve entries also stand in ADDRESSES with the same English, so a
 * rewording belongs in both. Sentences built around an inserted value are split, and word order
 * moves meaning between the pieces: Кодыг means only "the code", yet its English is "The code was
 * sent to", because the Mongolian verb comes after the address. The closing piece therefore starts
 * with a full stop: "The code was sent to", the address, then ". It is valid for 10 minutes."
 * Translating one piece alone breaks the sentence.
 */
export const ADDRESS_AND_CONTACT = {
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
  'Мэдээллээ оруулаад илгээнэ үү. Админ шалгаад баталгаажуулмагц танд мэдэгдэнэ.':
    'Fill in your details and send them. We will let you know once an admin has checked and approved them.',
  'Төлбөр амжилттай хийгдлээ. Та одооноос бүх үйлчилгээг ашиглах боломжтой.':
    'Payment went through. You can use every service from now on.',
  'Код илгээхэд алдаа гарлаа.': 'Could not send the code.',
  'И-мэйл хаягаа солих': 'Change your e-mail',
  'Утасны дугаараа солих': 'Change your phone number',
  'Шинэ и-мэйл': 'New e-mail',
  'Шинэ дугаар': 'New number',
  'Энэ хаяг үнэхээр таных эсэхийг шалгахын тулд 6 оронтой код илгээнэ.':
    'We will send a 6-digit code to check this address really is yours.',
  'Дугаар солихыг зөвшөөрч байгааг баталгаажуулахын тулд':
    'To confirm you agree to change the number, we send a 6-digit code to your registered',
  'бүртгэлтэй и-мэйл': 'e-mail address',
  'хаяг руу 6 оронтой код илгээнэ.': '.',
  'Код авах': 'Get the code',
  Кодыг: 'The code was sent to',
  'хаяг руу илгээлээ. Код 10 минут хүчинтэй.': '. It is valid for 10 minutes.',
  'Баталгаажуулж хадгалах': 'Confirm and save',
  'Код дахин илгээх': 'Send the code again',
  'И-мэйл, утсыг нэг дор солих боломжгүй. Тус тусад нь хадгална уу.':
    'You cannot change the e-mail and the phone at the same time. Save them one at a time.',
  'Энэ бол сурагчийн QR код биш байна.': 'This is not a pupil QR code.',
  'Ийм кодтой сурагч олдсонгүй.': 'No pupil found with that code.',
  'Энэ бол сурагчийн код. Сурагчийн тушаалтыг бүртгэгч хүлээн авна.':
    'This is a pupil code. A collector takes pupil hand-ins.',
  'Энэ бол иргэний QR код биш байна.': 'This is not a citizen QR code.',
  'Дугаараар хайх': 'Search by number',
};
