/**
 * Gives the English for scanning a QR code or typing its code by hand. Citizen and pupil have
 * parallel texts, so a change to one usually needs its twin changed as well. The 30 minutes of
 * validity is plain text in both key and value: it does not follow the real lifetime of a code,
 * and has to be edited on both sides if that changes.
 */
export const SCANNER = {
  'Иргэний QR': "Citizen's QR",
  'Сурагчийн QR': "Pupil's QR",
  'Иргэний утсан дээрх QR кодыг уншуулна уу': "Scan the QR code on the citizen's phone",
  'Сурагчийн утсан дээрх QR кодыг уншуулна уу': "Scan the QR code on the pupil's phone",
  'Иргэн аппаасаа «Миний QR»-аа нээж үзүүлнэ':
    'The citizen opens "My QR" in their app and shows it',
  'Сурагч аппаасаа «Миний QR»-аа нээж үзүүлнэ': 'The pupil opens "My QR" in their app and shows it',
  'Код 30 минут хүчинтэй': 'The code is valid for 30 minutes',
  'Кодыг гараар оруулах': 'Enter the code by hand',
  'Цэгийн дэлгэц дээр QR-ын доор бичсэн кодыг оруулна уу.':
    "Enter the code written under the QR on the recycling point's screen.",
  'Кодыг буулгана уу': 'Paste the code',
  'Нэр эсвэл кодоор хайх': 'Search by name or code',
  'Дахивар нөөцийн цэгийн QR': "The point's QR code",
  'Тооцооны QR': 'Settlement QR',
};
