/**
 * Gives the English for messages that concern the app as a whole: a downloaded update waiting for
 * a restart, a wrong link, members whose dashboard is on the website, and blocked access. Blocked
 * access has two separate cases, a temporary limit on all citizen logins and an admin's suspension
 * of one account, and mixing them up would give a person the wrong reason. The citizen login text
 * also stands in SIGN_IN with the same English, so the two should be edited together.
 */
export const SHELL = {
  'Шинэчлэлт бэлэн боллоо': 'The update is ready',
  'Шинэчлэлт татагдаж дууслаа. Аппыг дахин ачаалснаар идэвхжинэ.':
    'The update has finished downloading. Restart the app to apply it.',
  'Одоо шинэчлэх': 'Update now',
  Дараа: 'Later',
  'Гишүүний хэсэг вэб дээр байна': 'The member area is on the website',
  'Самбар руу очих': 'Open the dashboard',
  'Таны гишүүнчлэлийн самбар — хичээл, мэдээ, хүсэлт — вэб хуудсан дээр байрладаг. Аппликейшн нь дахивар тушаах, хог ачуулах үйлчилгээнд зориулагдсан тул танд хэрэгтэй зүйл энд байхгүй.':
    'Your membership dashboard — lessons, news and requests — lives on the website. The app is for handing in recyclables and booking waste pickups, so what you need is not here.',
  'Энэ холбоос буруу эсвэл хуучирсан байна.': 'This link is wrong or out of date.',
  'Нүүр хуудас руу буцах': 'Back to home',
  'Систем түр хугацаагаар иргэдийн нэвтрэх эрхийг хязгаарласан байна. Түр хүлээгээд дахин оролдоно уу.':
    'The system has temporarily restricted citizen login access. Please try again later.',
  'Таны хандах эрхийг түр хассан байна': 'Your access has been temporarily suspended',
  'Админ таны бүртгэлийг түр хязгаарласан тул та одоогоор платформд хандах боломжгүй байна.':
    "An admin has temporarily restricted your account, so you can't access the platform right now.",
  // The same in both languages. Without an entry, each start would search the staff's tables for them.
  QR: 'QR',
  'QR унших': 'QR унших',
  'Дахивар авах': 'Дахивар авах',
};
