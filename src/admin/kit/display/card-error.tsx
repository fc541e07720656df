import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack, IconAlertTriangle } from '@/design-system';
import { SP, TOKENS, TYPE } from '@/design-system/theme';

/** Shown in a card whose load failed. */
export function CardError() {
  const t = useT();

  return (
    <HStack gap={6} justify="center" style={styles.line}>
      <IconAlertTriangle size={15} color={TOKENS.inkSubtle} />
      <Text style={styles.text}>{t('Ачаалж чадсангүй')}</Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  line: { paddingVertical: SP.lg },
  text: { ...TYPE.mutedSm, color: TOKENS.inkSubtle },
});
