import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Dialog, PrimaryButton } from '@/design-system';
import { BigCheck } from '@/design-system/form-kit/big-check';
import { SP, TYPE, type Accent } from '@/design-system/theme';

interface PlanActivatedDialogProps {
  visible: boolean;
  accent: Accent;
  onContinue: () => void;
}

/** Announces a paid plan. Only its button leaves it. */
export function PlanActivatedDialog({ visible, accent, onContinue }: PlanActivatedDialogProps) {
  const t = useT();
  return (
    <Dialog visible={visible} locked onClose={onContinue} style={styles.content}>
      <BigCheck size={64} />
      <Text accessibilityRole="header" style={TYPE.titleSm}>
        {t('Багц идэвхжлээ')}
      </Text>
      <Text style={styles.text}>
        {t('Төлбөр амжилттай хийгдлээ. Та одооноос бүх үйлчилгээг ашиглах боломжтой.')}
      </Text>
      <PrimaryButton accent={accent.fg} onPress={onContinue}>
        {t('Үргэлжлүүлэх')}
      </PrimaryButton>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SP.md, padding: SP.xxl },
  text: { ...TYPE.proseLg, marginBottom: SP.xs, textAlign: 'center' },
});
