import { Text } from 'react-native';

import { EmptyNote, figure } from '@/admin/kit';
import type { ReadStatus } from '@/core/backend/live';
import { spaced } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { IconAlertTriangle, IconLandmark, NoteBlock } from '@/design-system';
import type { PayoutStatus } from '@/domain/wallet/records';

import { warnedAccounts } from './payout-rules';
import type { PayoutWarning } from './records';

export function PurposeNote() {
  const t = useT();
  return (
    <NoteBlock icon={IconLandmark}>
      {t(
        'Энэ бол үйлдвэрлэгчид (байгууллага + хувь хүн) рүү гар аргаар банкаар мөнгө шилжүүлж бүртгэх цорын ганц газар. Тайлан сар бүрийн Даваа гарагт автоматаар үүсэх ба зөвхөн банкны данс бүртгүүлсэн, төлбөрийн босго хангасан хэрэглэгчид орно. (Тооцоо нийлүүлэх, баталгаажуулах ажил /admin/settlements дээр хийгдэнэ.)',
      )}
    </NoteBlock>
  );
}

/** The accounts that are due a payout but have no bank account; nothing when there are none. */
export function WarningsNote({ list }: { list: ReadStatus & { rows: readonly PayoutWarning[] } }) {
  const t = useT();
  if (list.rows.length === 0) return null;

  return (
    <NoteBlock tone="amber" icon={IconAlertTriangle}>
      <Text>
        {spaced(
          `${t('Дараах')} ${figure(list, list.rows.length)}`,
          t(
            'хэрэглэгч төлбөрийн босго хангасан ч банкны данс бүртгээгүй тул тайланд ороогүй — банкны данс нэмэх хүртэл тэдэнд төлбөр шилжихгүй:',
          ),
          figure(list, warnedAccounts(list.rows)),
        )}
      </Text>
    </NoteBlock>
  );
}

interface NoPayoutsProps {
  tab: PayoutStatus;
  searching: boolean;
  hasWarnings: boolean;
}

export function NoPayouts({ tab, searching, hasWarnings }: NoPayoutsProps) {
  const t = useT();
  if (searching) return <EmptyNote>{t('Хайлтад тохирох тайлан алга.')}</EmptyNote>;
  if (tab === 'paid') return <EmptyNote>{t('Шилжүүлсэн төлбөр одоогоор алга.')}</EmptyNote>;
  if (tab === 'failed') return <EmptyNote>{t('Амжилтгүй болсон төлбөр алга.')}</EmptyNote>;

  const why = spaced(
    t(
      'Төлбөр сар бүрийн Даваа гарагт автоматаар үүсдэг ба зөвхөн банкны данс бүртгүүлсэн, төлбөрийн босго хангасан хэрэглэгчид тайланд орно.',
    ),
    hasWarnings &&
      t(
        'Босго хангасан хэрэглэгчид одоогоор банкны данс дутуу байгаа тул (дээрх анхааруулга) тайлан хоосон байна — энэ нь алдаа биш.',
      ),
  );
  return <EmptyNote detail={why}>{t('Энэ удаа шилжүүлэх төлбөр алга байна.')}</EmptyNote>;
}
