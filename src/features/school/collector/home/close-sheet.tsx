import { Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { ModalSheet, PrimaryButton } from '@/design-system';
import { COLLECTOR_ACCENT } from '@/design-system/theme';
import { schoolStyles } from '@/widgets/school/styles';

interface CloseSheetProps {
  busy: boolean;
  onConfirm: () => void;
  onClose: () => void;
}

export function CloseSheet({ busy, onConfirm, onClose }: CloseSheetProps) {
  const t = useT();
  return (
    <ModalSheet title={t('Ажлаа дуусгах уу')} onClose={onClose}>
      <View style={schoolStyles.stack}>
        <Text style={schoolStyles.text}>
          {t(
            'Хаасны дараа энэ сургууль дээр шинээр бүртгэх боломжгүй болно. Дахин ажиллах бол шинэ ажил эхлүүлнэ.',
          )}
        </Text>
        <PrimaryButton accent={COLLECTOR_ACCENT.fg} busy={busy} onPress={onConfirm}>
          {t('Тийм, дуусгах')}
        </PrimaryButton>
      </View>
    </ModalSheet>
  );
}
