import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { decliningWord } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { FormButtons, InlineNote, ModalSheet, SecondaryButton } from '@/design-system';
import { ORG_ACCENT, SP, TYPE } from '@/design-system/theme';
import { cancelPickupOrder } from '@/domain/orders/calls';

interface CancelOrderButtonProps {
  orderId: string;
  onCancelled: () => void;
}

/** Cancels an order after asking. A refusal stays in the sheet until the next attempt. */
export function CancelOrderButton({ orderId, onCancelled }: CancelOrderButtonProps) {
  const t = useT();
  const [asking, setAsking] = useState(false);
  const close = () => setAsking(false);

  const cancellation = useAction(
    async () => {
      await cancelPickupOrder({ orderId });
      close();
      onCancelled();
    },
    'Цуцлахад алдаа гарлаа.',
    { hold: true, once: true },
  );

  return (
    <>
      <SecondaryButton tone="red" onPress={() => setAsking(true)}>
        {t('Захиалга цуцлах')}
      </SecondaryButton>
      {asking ? (
        <ModalSheet title={t('Захиалга цуцлах уу?')} onClose={close}>
          <Text style={TYPE.proseLg}>
            {t('Захиалгыг авсан цэг байвал мэдэгдэл хүлээн авна. Энэ үйлдлийг буцаах боломжгүй.')}
          </Text>
          <InlineNote style={styles.error}>{cancellation.error}</InlineNote>
          <FormButtons
            accent={ORG_ACCENT.fg}
            busy={cancellation.busy}
            cancelLabel={decliningWord(t)}
            onCancel={close}
            onSubmit={cancellation.run}
            style={styles.buttons}
          >
            {t('Тийм, цуцлах')}
          </FormButtons>
        </ModalSheet>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  error: { marginTop: 10 },
  buttons: { marginTop: SP.lg },
});
