import { Text, View } from 'react-native';

import { dotted } from '@/core/format/join';
import { fmtMntTight } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { ModalSheet, PrimaryButton, TextField } from '@/design-system';
import { TOKENS } from '@/design-system/theme';
import { schoolStyles } from '@/widgets/school/styles';

import type { VoidFlow } from './use-void-handin';

/** Asks for the reason, for as long as a hand-in is chosen. */
export function VoidSheet({ handin, reason, setReason, busy, submit, close }: VoidFlow) {
  const t = useT();
  if (!handin) return null;

  return (
    <ModalSheet title={t('Бүртгэлийг хүчингүй болгох')} onClose={close}>
      <View style={schoolStyles.stack}>
        <Text style={schoolStyles.name}>
          {dotted(handin.childName || t('Нэргүй'), fmtMntTight(handin.totalAmountMnt))}
        </Text>
        <TextField placeholder={t('Шалтгаан')} value={reason} onChangeText={setReason} />
        <PrimaryButton accent={TOKENS.red} busy={busy} onPress={submit}>
          {t('Хүчингүй болгох')}
        </PrimaryButton>
      </View>
    </ModalSheet>
  );
}
