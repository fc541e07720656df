import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { pointOf } from '@/core/geo';
import { useT } from '@/core/language/use-t';
import { BottomSheet, HStack, IconButton, IconX, PrimaryButton, ScrollArea } from '@/design-system';
import { SP, TYPE, type Accent } from '@/design-system/theme';
import type { PickedAddress } from '@/domain/addresses/picked-address';
import { AddressPicker } from '@/widgets/address/address-picker';

import type { DeliveryPlace } from './default-address';

interface AddressSheetProps {
  initial: DeliveryPlace | undefined;
  accent: Accent;
  onSave: (place: DeliveryPlace) => void;
  onClose: () => void;
}

/** Picks the address of one delivery. Closing it without saving changes nothing. */
export function AddressSheet({ initial, accent, onSave, onClose }: AddressSheetProps) {
  const t = useT();
  const title = t('Хүргэлтийн хаяг');
  const [picked, setPicked] = useState((): PickedAddress | null => {
    const point = pointOf(initial);
    return initial && point ? { ...initial, ...point } : null;
  });

  function save() {
    if (!picked) return;
    onSave(picked);
    onClose();
  }

  return (
    <BottomSheet label={title} maxHeight="92%" onClose={onClose}>
      <HStack justify="space-between" style={styles.head}>
        <Text accessibilityRole="header" style={TYPE.headingLg}>
          {title}
        </Text>
        <IconButton icon={IconX} label={t('Хаах')} onPress={onClose} />
      </HStack>
      <ScrollArea contentContainerStyle={styles.content}>
        <AddressPicker hideArea value={picked} onChange={setPicked} />
      </ScrollArea>
      <View style={styles.foot}>
        <PrimaryButton accent={accent.fg} disabled={!picked} onPress={save}>
          {t('Хадгалах')}
        </PrimaryButton>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  head: { padding: SP.md, paddingLeft: SP.xl },
  content: { paddingHorizontal: SP.xl },
  foot: { padding: SP.xl, paddingTop: SP.md },
});
