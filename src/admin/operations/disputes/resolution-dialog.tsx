import { StyleSheet, Text, View } from 'react-native';

import { ConfirmModal, TEXT } from '@/admin/kit';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { IconAlertTriangle, IconShieldCheck, SegmentedTabs } from '@/design-system';
import { SP } from '@/design-system/theme';
import { settings } from '@/settings';

import {
  invoiceMnt,
  outcomeLabel,
  STRIKE_TARGETS,
  strikeUidOf,
  type DisputeCase,
} from './decision';
import type { Resolution } from './use-resolution';

interface ResolutionDialogProps {
  disputeCase: DisputeCase;
  dialog: Resolution['dialog'];
}

export function ResolutionDialog({ disputeCase, dialog }: ResolutionDialogProps) {
  const t = useT();
  const { outcome, strike } = dialog.values;
  const texts = {
    title: t('Маргаан шийдвэрлэх үү?'),
    confirmLabel: t('Баталгаажуулах'),
    busyLabel: t('Илгээж байна…'),
  };

  if (outcome !== 'void') {
    const choice = `"${t(outcomeLabel(outcome))}" ${t('сонголтоор цэгт')}`;
    const amount = fmtMnt(invoiceMnt(disputeCase, outcome));
    const body = `${choice} ${amount}${t(`-ийн ${settings.paymentProviderHost} нэхэмжлэл үүснэ.`)}`;
    return <ConfirmModal {...dialog.modal} {...texts} icon={IconShieldCheck} body={body} />;
  }

  const segments = STRIKE_TARGETS.map(({ id, label }) => ({
    id,
    label: t(label),
    disabled: id === 'producer' && !strikeUidOf(disputeCase, id),
  }));

  return (
    <ConfirmModal
      {...dialog.modal}
      {...texts}
      cancels
      confirmTone="red"
      icon={IconAlertTriangle}
      body={t('Хэн ч төлбөр төлөхгүй. Иргэн төлбөр авахгүй, баталгаажуулалт цуцлагдана.')}
    >
      <View style={styles.strike}>
        <Text style={TEXT.labelStrong}>{t('Буруутай тал (сануулга авна):')}</Text>
        <SegmentedTabs
          radio
          variant="outlined"
          height={48}
          fontSize={11.5}
          segments={segments}
          value={strike}
          onChange={(target) => dialog.set({ strike: target })}
        />
      </View>
    </ConfirmModal>
  );
}

const styles = StyleSheet.create({
  strike: { gap: SP.sm },
});
