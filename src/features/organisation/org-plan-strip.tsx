import type { StyleProp, ViewStyle } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { IconClock, IconFileText } from '@/design-system';
import { TONES } from '@/design-system/theme';
import { useAccountStatus } from '@/domain/account/use-account-status';
import { useMyContractStatus } from '@/domain/membership/queries';
import { NoticeStrip } from '@/widgets/membership/notice-strip';

/** Says what keeps the organisation from ordering: a lapsed plan, else an unsigned agreement. */
export function OrgPlanStrip({ style }: { style?: StyleProp<ViewStyle> }) {
  const t = useT();
  const { go } = useNav();
  const account = useAccountStatus();
  const contract = useMyContractStatus();

  if (account.loading || contract.loading) return null;
  if (account.lapsed) {
    return (
      <NoticeStrip
        accent={TONES.red}
        icon={IconClock}
        title={t('Үйлчилгээний хугацаа дууссан')}
        line={t('Захиалга үүсгэхийн тулд төлбөрөө сунгана уу')}
        action={t('Сунгах')}
        onPress={() => go('/profile/subscription')}
        style={style}
      />
    );
  }
  return contract.signed ? null : (
    <NoticeStrip
      accent={TONES.amber}
      icon={IconFileText}
      title={t('Гэрээ баталгаажаагүй')}
      line={t('Хамтын ажиллагааны гэрээнд гарын үсэг зурна уу')}
      action={t('Үзэх')}
      onPress={() => go('/profile/contract')}
      style={style}
    />
  );
}
