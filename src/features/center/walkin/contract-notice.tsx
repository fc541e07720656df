import type { StyleProp, ViewStyle } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { IconFileText } from '@/design-system';
import { TONES } from '@/design-system/theme';
import { useUnsignedAgreement } from '@/domain/membership/queries';
import { NoticeStrip } from '@/widgets/membership/notice-strip';

/** Tells an unsigned business about the agreement without blocking anything. */
export function ContractNotice({ style }: { style?: StyleProp<ViewStyle> }) {
  const t = useT();
  const { go } = useNav();
  const role = useUnsignedAgreement();

  if (!role) return null;
  return (
    <NoticeStrip
      accent={TONES.amber}
      icon={IconFileText}
      title={t('Гэрээ баталгаажаагүй')}
      line={t(
        'Хамтын ажиллагааны гэрээнд гарын үсэг зурна уу. Одоохондоо ажиллахад хориг тавиагүй.',
      )}
      action={t('Үзэх')}
      onPress={() => go('/profile/contract')}
      style={style}
    />
  );
}
