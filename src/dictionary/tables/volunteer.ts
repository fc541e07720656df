export const VOLUNTEER = {
  'Сайн дураар нэгдэх': 'Volunteer with us',
  'Аян, цэвэрлэгээ, сургалтад хувь нэмрээ оруулъя.':
    'Lend a hand with campaigns, clean-ups and training.',
  'Сайн дурын хөтөлбөр': 'Volunteer programme',
  'Нэр, утсаа бичээд хүсэлт илгээнэ': 'Send your name and phone number',
  'Аян, цэвэрлэгээ, сургалтад сайн дураар нэгдэх хүсэлтээ илгээнэ үү. Бид тантай утсаар холбогдоно.':
    'Apply to volunteer for campaigns, clean-ups and training. We will call you back.',
  'Таны бүтэн нэр': 'Your full name',
  'Бичвэл хүсэлтээ хүлээн авсан баталгааг и-мэйлээр явуулна.':
    'If you add it, we email you a confirmation.',
  'Сонирхож буй чиглэл': 'Area of interest',
  'Чиглэлээ сонгоно уу': 'Choose an area',
  'Нэмэлт мессеж': 'Extra message',
  'Та юугаар хувь нэмрээ оруулахыг хүсэж байна вэ?': 'How would you like to contribute?',
  'Нэр, 8 оронтой утасны дугаараа оруулна уу.':
    'Please enter your name and an 8-digit phone number.',
  'Илгээхэд алдаа гарлаа. Сүлжээгээ шалгаад дахин оролдоно уу.':
    'Sending failed. Check your connection and try again.',
  'Бичиг баримт, төлбөр шаардахгүй. Нэр, утас хоёр хангалттай.':
    'No documents and no payment. Your name and phone number are enough.',
  Баярлалаа: 'Thank you',
  'Хүсэлтийг тань хүлээн авлаа. Манай баг тантай удахгүй холбогдоно.':
    'We have received your application. Our team will contact you shortly.',
  'Баталгаажуулах захидлыг таны и-мэйл хаяг руу илгээлээ.':
    'A confirmation email is on its way to your address.',
  'Дахин бүртгүүлэх': 'Apply again',
  'Сайн дурын аян, цэвэрлэгээ': 'Volunteer campaigns and clean-ups',
  'Хог ангилах сургалт': 'Waste-sorting training',
  'Хандив, дэмжлэг': 'Donations and support',
};
