import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { decliningWord } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { FormButtons, InlineNote, ModalSheet, SecondaryButton, TextField } from '@/design-system';
import { SP, TOKENS, TYPE } from '@/design-system/theme';
import { centerCancelCharge, type SettlementRef } from '@/domain/settlement/calls';
import { MIN_CANCEL_REASON_LENGTH } from '@/domain/settlement/cancel-reason';

/** The button and sheet by which a buying point withdraws a charge. Closing keeps the typed reason. */
export function CancelCharge({ verifId, scope, onDone }: SettlementRef & { onDone: () => void }) {
  const t = useT();
  const [open, setOpen] = useState(false);
  const [typed, setTyped] = useState('');
  const reason = typed.trim();
  const close = () => setOpen(false);

  const cancel = useAction(
    async () => {
      await centerCancelCharge({ verifId, scope, reason });
      close();
      onDone();
    },
    'Цуцлахад алдаа гарлаа.',
    { hold: true, once: true },
  );

  return (
    <>
      <SecondaryButton tone="red" size="md" onPress={() => setOpen(true)}>
        {t('Цуцлах')}
      </SecondaryButton>
      {open ? (
        <ModalSheet title={t('Төлбөрийг цуцлах уу?')} onClose={close}>
          <View style={styles.form}>
            <Text style={TYPE.proseLg}>
              {t('Цуцлах шалтгаанаа бичнэ үү. Хэрэглэгч мэдэгдэл хүлээн авна.')}
            </Text>
            <TextField
              multiline
              numberOfLines={3}
              placeholder={t('Шалтгаан…')}
              value={typed}
              onChangeText={setTyped}
              style={styles.reason}
            />
            <InlineNote>{cancel.error}</InlineNote>
            <FormButtons
              accent={TOKENS.red}
              busy={cancel.busy}
              disabled={reason.length < MIN_CANCEL_REASON_LENGTH}
              cancelLabel={decliningWord(t)}
              onCancel={close}
              onSubmit={cancel.run}
            >
              {t('Тийм, цуцлах')}
            </FormButtons>
          </View>
        </ModalSheet>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: SP.md },
  reason: { minHeight: 76 },
});
