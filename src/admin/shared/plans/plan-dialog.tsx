import { Text } from 'react-native';

import { AdminBtn, AdminField, AdminInput, ConfirmModal, OptionChips, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { ErrorNote, HStack, RichText } from '@/design-system';
import { planLabel } from '@/domain/membership/plan-label';
import { FULL_PLANS } from '@/domain/platform/plans';

import { laterDate, PLAN_MODES } from './plan-change';
import { fmtDate } from './plan-rules';
import type { PlanDialogState } from './use-plan-dialog';

const PLAN_OPTIONS = FULL_PLANS.map((value) => ({ value, label: planLabel(value) }));
const QUICK_DAYS = [7, 30, 90];

interface PlanDialogProps {
  dialog: PlanDialogState;
}

/** Asks for the details of a plan action, and for its reason. */
export function PlanDialog({ dialog }: PlanDialogProps) {
  const t = useT();
  const { error, ...modal } = dialog.modal;
  const { mode, row } = dialog;
  const title = t(PLAN_MODES[mode].label);

  return (
    <ConfirmModal
      {...modal}
      title={title}
      confirmLabel={title}
      busyLabel={t('Түр хүлээнэ үү…')}
      confirmTone={mode === 'cancel' ? 'red' : 'coral'}
      cancels={mode === 'cancel'}
    >
      {row?.userName ? (
        <Text style={TEXT.prose}>
          {`${t('Хэрэглэгч')}: `}
          <Text style={TEXT.rowTitle}>{row.userName}</Text>
        </Text>
      ) : null}
      {mode === 'grant' ? <GrantFields dialog={dialog} /> : null}
      {mode === 'expiry' ? <ExpiryFields dialog={dialog} /> : null}
      {mode === 'cancel' ? <CancelWarning /> : null}
      <AdminField
        label={`${t('Шалтгаан')} *`}
        hint={t('Админы бүртгэлд (audit log) хадгалагдана.')}
      >
        <AdminInput
          placeholder={t('Жишээ: төлбөр амжилтгүй болсон тул нөхөж олгов')}
          {...dialog.bind('reason')}
        />
      </AdminField>
      <ErrorNote>{error}</ErrorNote>
    </ConfirmModal>
  );
}

function GrantFields({ dialog: { values, set } }: PlanDialogProps) {
  const t = useT();

  return (
    <AdminField
      label={t('Багц')}
      hint={t(
        'Төлбөргүй (₮0) бүртгэгдэнэ — орлогын тайланд орохгүй. Хүчинтэй багц байвал түүний дээр нэмж сунгана.',
      )}
    >
      <OptionChips options={PLAN_OPTIONS} value={values.plan} onChange={(plan) => set({ plan })} />
    </AdminField>
  );
}

function ExpiryFields({ dialog: { row, bind, set } }: PlanDialogProps) {
  const t = useT();
  const current = `${t('Одоогийн')}: ${fmtDate(row?.sub?.expiresAt)}`;

  return (
    <>
      <AdminField label={t('Шинэ дуусах огноо')}>
        <AdminInput
          placeholder="2026-12-31"
          autoCapitalize="none"
          keyboardType="numbers-and-punctuation"
          {...bind('date')}
        />
      </AdminField>
      <HStack wrap gap={6}>
        {QUICK_DAYS.map((days) => (
          <AdminBtn
            key={days}
            tone="ghost"
            size="sm"
            onPress={() => set(({ date }) => ({ date: laterDate(date, days) }))}
          >
            {`+${days} ${t('хоног', days)}`}
          </AdminBtn>
        ))}
      </HStack>
      <Text style={TEXT.hint}>
        {`${current}. ${t('Ирээдүйн огноо сонговол дууссан багц дахин идэвхжинэ.')}`}
      </Text>
    </>
  );
}

function CancelWarning() {
  const t = useT();
  const sentences = [
    t('Багц хаагдана — хэрэглэгч шинэ захиалга үүсгэж чадахгүй болно.'),
    `**${t('Бүртгэл нь идэвхтэй хэвээр')}**`,
    t('үлдэнэ (нэвтэрч, түүхээ харна). Дараа нь дахин багц олгож болно.'),
  ];

  return <RichText style={TEXT.prose}>{sentences.join(' ')}</RichText>;
}
