import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Dialog, HStack, IconButton, IconX, type IconComponent } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';

interface FormDialogProps {
  icon: IconComponent;
  title: string;
  accent: string;
  onClose: () => void;
  children: ReactNode;
}

/** A centred form under an icon, a title and a close cross. */
export function FormDialog({ icon: Glyph, title, accent, onClose, children }: FormDialogProps) {
  const t = useT();

  return (
    <Dialog label={title} maxWidth={400} margin={SP.xl} onClose={onClose} style={styles.form}>
      <HStack gap={10}>
        <Glyph size={20} color={accent} />
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <IconButton icon={IconX} label={t('Хаах')} size={28} iconSize={18} onPress={onClose} />
      </HStack>
      {children}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  form: { gap: 14 },
  title: { ...TYPE.headingLg, flex: 1 },
});
