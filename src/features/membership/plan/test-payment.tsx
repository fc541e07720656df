import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { ErrorNote, IconExternal, NoteBlock, PrimaryButton } from '@/design-system';
import { SP, type Accent } from '@/design-system/theme';
import { devSimulateBylPayment } from '@/domain/membership/calls';
import type { Checkout } from '@/domain/payments/checkout';
import { OnboardScaffold } from '@/widgets/frames/onboard-scaffold';

export interface TestPaymentProps {
  checkout: Checkout;
  accent: Accent;
  onPaid: () => void;
}

/** Stands in for the provider's page while the platform is in test mode. */
export function TestPayment({ checkout, accent, onPaid }: TestPaymentProps) {
  const t = useT();
  const { run, busy, error } = useAction(async () => {
    await devSimulateBylPayment({ subId: checkout.id });
    onPaid();
  }, 'Симуляц амжилтгүй.');

  return (
    <OnboardScaffold
      title={t('byl төлбөр')}
      subtitle={t(
        'Хөгжүүлэлтийн орчинд бодит төлбөр хийгдэхгүй. Доорх товчоор төлбөрийг баталгаажуулна.',
      )}
      footer={
        <PrimaryButton
          accent={accent.fg}
          busy={busy}
          busyLabel={t('Баталгаажуулж байна…')}
          onPress={() => void run()}
        >
          {t('Төлбөр баталгаажуулах (туршилт)')}
        </PrimaryButton>
      }
    >
      <View style={styles.notes}>
        <NoteBlock icon={IconExternal}>
          {t('byl лавлагаа:')} {checkout.bylCheckoutId ?? '—'}
        </NoteBlock>
        <ErrorNote>{error}</ErrorNote>
      </View>
    </OnboardScaffold>
  );
}

const styles = StyleSheet.create({
  notes: { gap: SP.md },
});
