import {
  StickerCenter,
  StickerChild,
  StickerOrg,
  StickerPerson,
  type Sticker,
} from '@/design-system/illustrations';
import { CENTER_LABEL } from '@/domain/account/identity';

export type SignupRole = 'regular' | 'org' | 'center' | 'child';

/** The kinds of account that people create for themselves, in the order they are offered. */
export const SIGNUP_ROLES: Record<
  SignupRole,
  { title: string; sub: string; sticker: Sticker; join: string }
> = {
  regular: {
    title: 'Хувь хүн',
    sub: 'Гэрийнхээ лонх, цаас, төмрийг тушааж мөнгө авна',
    sticker: StickerPerson,
    join: '/signup/regular',
  },
  org: {
    title: 'Байгууллага',
    sub: 'Компани, СӨХ, албан газрын дахиврыг борлуулна',
    sticker: StickerOrg,
    join: '/signup/org',
  },
  center: {
    title: CENTER_LABEL,
    sub: 'Дахивар хүлээн авч, худалдан авдаг цэг ажиллуулна',
    sticker: StickerCenter,
    join: '/signup/center',
  },
  child: {
    title: 'Сурагч',
    sub: 'Сургууль дээрээ дахивраа тушааж мөнгө авна',
    sticker: StickerChild,
    join: '/signup/child',
  },
};
