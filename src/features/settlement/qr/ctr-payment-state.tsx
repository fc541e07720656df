import { StyleSheet, Text, View } from 'react-native';

import { openBrowserTab } from '@/core/device/browser-tab';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import {
  IconCreditCard,
  IconExternal,
  NoteBlock,
  PrimaryButton,
  SecondaryButton,
} from '@/design-system';
import { CTR_ACCENT, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import type { Settlement, SettlementScope } from '@/domain/settlement/records';
import { Headline } from '@/features/settlement/captions';
import { settings } from '@/settings';
import { ActionFrame } from '@/widgets/frames/action-frame';

import { CancelCharge } from './cancel-charge';
import { useSimulatedPayment } from './use-simulated-payment';

const TEST_MODE_MARK = '/mock/';

interface CtrPaymentStateProps {
  record: Settlement;
  scope: SettlementScope;
  onDone: () => void;
}

/** The producer has confirmed: the buying point pays on the provider's page, or withdraws. */
export function CtrPaymentState({ record, scope, onDone }: CtrPaymentStateProps) {
  const t = useT();
  const { verifId, totalMnt, paymentUrl = '', chargeId } = record;
  const simulation = useSimulatedPayment(chargeId);

  // How the tab ends proves nothing: only the record's next status moves the screen on.
  const pay = () => openBrowserTab(paymentUrl).catch(() => {});

  return (
    <ActionFrame
      role="ctr"
      title={t('Төлбөр төлөх')}
      tabBar
      onBack={onDone}
      error={simulation.error}
      actions={
        <>
          <PrimaryButton
            accent={CTR_ACCENT.fg}
            leadingIcon={<IconExternal size={18} color={TOKENS.onBrand} />}
            disabled={!paymentUrl}
            onPress={pay}
          >
            {t('Төлбөр төлөх')}
          </PrimaryButton>
          {paymentUrl.includes(TEST_MODE_MARK) ? (
            <SecondaryButton size="md" onPress={simulation.simulate}>
              {simulation.busy ? t('Түр хүлээнэ үү…') : t('Төлбөр симуляц (туршилт)')}
            </SecondaryButton>
          ) : null}
          <CancelCharge verifId={verifId} scope={scope} onDone={onDone} />
        </>
      }
    >
      <Headline
        title={t('Хэрэглэгч баталгаажууллаа')}
        text={t('Доорх дүнг төлснөөр хэрэглэгчид шилжинэ')}
      />
      <View style={styles.panel}>
        <Text style={styles.label}>{t('Төлөх дүн')}</Text>
        <Text style={TYPE.display}>{fmtMnt(totalMnt)}</Text>
      </View>
      <NoteBlock icon={IconCreditCard}>
        {t(
          `${settings.paymentProviderHost}-ийн хуудсаар QPay, карт болон банкны шилжүүлгээр төлөх боломжтой. Төлбөр баталгаажмагц энэ дэлгэц автоматаар шинэчлэгдэнэ.`,
        )}
      </NoteBlock>
    </ActionFrame>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: SP.xs,
    marginTop: SP.xs,
    padding: SP.xxl,
    borderRadius: RADIUS.xl,
    backgroundColor: CTR_ACCENT.soft,
  },
  label: { ...TYPE.strongXs, color: CTR_ACCENT.fg },
});
