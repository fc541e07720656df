import { TRANSLATORS } from '@/core/language/translate';
import { TOKENS } from '@/design-system/theme/tokens';

import { activityLook } from './activity-look';

test.each([
  ['completed', 'received', 'Цэг', '+ ₮ 2,500', TOKENS.green, undefined],
  ['auto_credited', 'given', 'Цаас', '₮ 2,500', TOKENS.ink, 'Цаас'],
  ['completed', 'given', 'Тушаагч', '₮ 2,500', TOKENS.ink, 'Depositor'],
  ['disputed', 'received', 'Цэг', '₮ 2,500', TOKENS.inkMuted, 'Disputed'],
  ['constructor', 'given', 'Бат', '₮ 2,500', TOKENS.inkMuted, undefined],
] as const)(
  'a %s row that was %s, with %s, reads %s',
  (status, direction, counterpartName, ...shown) => {
    const look = activityLook(
      { status, direction, counterpartName, totalMnt: 2500 },
      TRANSLATORS.en,
    );
    expect([look.amount, look.amountColor, look.remark?.text]).toEqual(shown);
  },
);
