import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AdminBtn, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { Dialog, HStack, IconBadge, IconX, type IconComponent } from '@/design-system';
import { MAX_W, RADIUS, SP } from '@/design-system/theme';

interface MaterialModalProps {
  icon: IconComponent;
  title: string;
  materialName: string;
  /** A call is running, so the dialog cannot be closed. */
  locked?: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** The frame of the dialogs about one material. */
export function MaterialModal(props: MaterialModalProps) {
  const t = useT();
  const { icon, title, materialName, locked, onClose, children } = props;

  return (
    <Dialog
      label={title}
      maxWidth={MAX_W.sheet}
      margin={SP.lg}
      locked={locked}
      onClose={onClose}
      style={styles.content}
    >
      <HStack gap={10}>
        <IconBadge icon={icon} size={38} radius={RADIUS.md} />
        <View style={styles.titles}>
          <Text accessibilityRole="header" style={TEXT.heading}>
            {title}
          </Text>
          <Text numberOfLines={1} style={TEXT.label}>
            {materialName}
          </Text>
        </View>
        <AdminBtn
          tone="ghost"
          size="sm"
          leadingIcon={IconX}
          label={t('Хаах')}
          disabled={locked}
          onPress={onClose}
        />
      </HStack>
      {children}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { gap: SP.md },
  titles: { flex: 1, gap: 2 },
});
