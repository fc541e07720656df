import type { LongText } from './long-text';

/** The answers of the help page. The page ends `payout` with the least amount that may be withdrawn. */
export const FAQ_ANSWERS = {
  handIn: {
    mn: 'Ангилсан дахивраа ойрын дахивар нөөцийн цэгт аваачна. Тэнд жинлүүлээд QR кодыг уншуулж баталгаажуулахад мөнгө хэтэвчинд тань шууд орно. Цэгүүдийг «Дахивар нөөцийн цэг» хэсгийн газрын зургаас хараарай.',
    en: 'Take your sorted recyclables to a nearby buying point. Once they are weighed and you scan the QR code to confirm, the money goes straight into your wallet. You can see the points on the map under "Recyclables buying point".',
  },
  payout: {
    mn: 'Дахивраа тушаамагц мөнгө «Хэтэвч» хэсэгт орж, тооцоо долоо хоног бүр хийгдэнэ. Татах хүсэлт гаргаснаас хойш банкны ажлын 1–2 өдөрт дансанд тань шилжинэ. Татах доод дүн:',
    en: 'The money appears under "Wallet" as soon as you hand in, and settlement runs every week. A withdrawal reaches your bank account 1–2 banking days after you request it. Minimum withdrawal:',
  },
  materials: {
    mn: 'Хуванцар, шил, цаас, картон, төмөр, хөнгөн цагаан зэрэг түгээмэл дахиврыг хүлээн авна. Цэг бүр өөр материал авдаг тул «Дахивар нөөцийн цэг» хэсгээс тухайн цэгийн хуудсыг шалгаарай. Бохирдсон, тостой эсвэл холилдсон ачааг авахгүй.',
    en: 'Buying points take common recyclables such as plastic, glass, paper, cardboard, scrap metal and aluminium. Each one accepts its own set, so check its page under "Recyclables buying point". Soiled, oily or mixed loads are refused.',
  },
  association: {
    mn: '«Байгууллага» төрлөөр бүртгүүлээд багцаа сонгоно. Төлбөрөө Byl системээр дамжуулан QPay эсвэл картаар төлнө. Илгээсэн баримтыг тань 24 цагийн дотор хянана.',
    en: 'Choose "Organization" when you sign up, then pick a plan. You pay through Byl, by QPay or card. We review your documents within 24 hours.',
  },
  dispute: {
    mn: 'Тушаалт бүрийг хоёр тал QR кодоор баталгаажуулдаг тул зөвшөөрөхөөсөө өмнө жин, дүнгээ нягтлаарай. Бүртгэл нь «Түүх» хэсэгт хадгалагдана. Санал зөрвөл энэ хуудсан дахь утас, и-мэйлээр бидэнд хандаарай.',
    en: 'Both sides confirm every hand-in by QR code, so check the weight and the amount before you agree. The record stays under "History". If you still disagree, contact us using the phone number or email address on this page.',
  },
} satisfies Record<string, LongText>;
