import type { LongText } from './long-text';

/** What the first-run intro says under each title. */
export const INTRO_BODIES = {
  platform: {
    mn: 'Дахивар бол хог биш, боломж. Velmora иргэн, байгууллага, дахивар нөөцийн цэгийг холбож, дахиврыг эдийн засгийн эргэлтэд буцаан оруулна.',
    en: "Recyclables aren't waste — they're an opportunity. Velmora connects citizens, organizations and buying points, and returns recyclables to the economy.",
  },
  household: {
    mn: 'Цуглуулсан дахивраа ойрын дахивар нөөцийн цэгт тушааж, мөнгөө хэтэвчиндээ аваад оноо цуглуулаарай.',
    en: 'Hand in what you have collected at a nearby buying point, get paid into your wallet and collect points.',
  },
  organisation: {
    mn: 'Хэдхэн товшилтоор ачилт захиалж, ачилт бүрийн орлогоо байгууллагын хэтэвчээс хянаарай.',
    en: "Order a pickup in a few taps and follow the income from each one in your organization's wallet.",
  },
  center: {
    mn: 'Ойролцоох захиалгыг хүлээн авч, маршрутаа төлөвлөөд, худалдан авалт бүрээ QR кодоор бүртгээрэй.',
    en: 'Accept nearby orders, plan your route and record every purchase with a QR code.',
  },
  start: {
    mn: 'Өөрт тохирох бүртгэлийн төрлөө сонгоорой. Бүртгүүлэхэд ердөө нэг минут хангалттай.',
    en: 'Choose the type of account that fits you. Signing up takes just a minute.',
  },
} satisfies Record<string, LongText>;

/** What the welcome slides say under each title. */
export const WELCOME_BODIES = {
  income: {
    mn: 'Гэртээ цуглуулсан дахивраа тушаагаад мөнгөн урамшууллаа хэтэвчиндээ аваарай.',
    en: 'Hand in what you have collected at home and get the cash reward in your wallet.',
  },
  map: {
    mn: 'Танд хамгийн ойр, баталгаажсан дахивар нөөцийн цэгүүдийг газрын зургаас олоорой.',
    en: 'Find the verified points nearest to you on the map.',
  },
  requests: {
    mn: 'Хог ачуулах, дахивар тушаах хүсэлтээ хэдхэн товшилтоор илгээгээрэй.',
    en: 'Send a waste pickup or recyclables hand-in request in a few taps.',
  },
  points: {
    mn: 'Идэвхтэй оролцож, оноо цуглуулаад нэмэлт урамшуулал аваарай.',
    en: 'Take part, collect points and earn extra rewards.',
  },
} satisfies Record<string, LongText>;
