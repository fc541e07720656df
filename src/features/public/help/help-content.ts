/*
 * Holds the fixed content of the help page: the first steps for each role, drawn by `QuickStart`,
 * and the questions, drawn by `Faq`. Roles, subtitles, questions and answers are kept in Mongolian
 * and go through `t` where they are drawn.
 */
import { StickerCenter, StickerOrg, StickerPerson } from '@/design-system/illustrations';
import { FAQ_ANSWERS } from '@/dictionary/faq';

/**
 * The cards follow this order. `roleKey` selects the card's colours and is also its React key, so
 * it must be unique; `href` is where the sign-up button leads.
 */
export const QUICK_START = [
  {
    roleKey: 'regular',
    role: 'Хувь хүн',
    sub: 'Иргэн',
    Sticker: StickerPerson,
    href: '/signup/regular',
    items: [
      'Гэртээ лонх, цаас, төмрөө тусад нь хуримтлуулна',
      'Ойрын дахивар нөөцийн цэгийг газрын зургаас олж очно',
      'Цэг дээр жинлүүлж QR уншуулна',
      'Мөнгө хэтэвчинд шууд орж, банкны данс руугаа татна',
    ],
  },
  {
    roleKey: 'org',
    role: 'Байгууллага',
    sub: 'СӨХ, ААН, албан газар',
    Sticker: StickerOrg,
    href: '/signup/org',
    items: [
      'Байгууллагаа бүртгэж багцаа сонгоно',
      'Дахивар ачуулах захиалга үүсгэнэ',
      'Ойролцоох цэг хүлээн аваад ирж ачна',
      'Тооцоо байгууллагын хэтэвчээр хийгдэнэ',
    ],
  },
  {
    roleKey: 'center',
    role: 'Дахивар нөөцийн цэг',
    sub: 'Дахивар худалдан авагч',
    Sticker: StickerCenter,
    href: '/signup/center',
    items: [
      'Гэрчилгээ, хаягаа бүртгүүлнэ',
      'Ойролцоох захиалгуудыг хүлээн авна',
      'Маршрутаа төлөвлөж явна',
      'QR уншуулж худалдан авалтаа бүртгэнэ',
    ],
  },
];

export interface FaqEntry {
  q: string;
  a: string;
  /** The household's minimum withdrawal is appended to the answer. */
  endsWithMinimum?: boolean;
}

/**
 * The questions appear in this order. `q` serves as the React key, so no two entries may share a
 * question.
 */
export const HELP_FAQ: readonly FaqEntry[] = [
  { q: 'Дахивраа хэрхэн тушаах вэ?', a: FAQ_ANSWERS.handIn.mn },
  { q: 'Хэзээ мөнгөө авах вэ?', a: FAQ_ANSWERS.payout.mn, endsWithMinimum: true },
  { q: 'Ямар материалууд хүлээн авдаг вэ?', a: FAQ_ANSWERS.materials.mn },
  { q: 'СӨХ маань яаж бүртгүүлэх вэ?', a: FAQ_ANSWERS.association.mn },
  { q: 'Жин, үнэ дээр санал зөрвөл яах вэ?', a: FAQ_ANSWERS.dispute.mn },
];
