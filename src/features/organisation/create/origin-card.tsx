import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Card, Divider, HStack, IconBadge, IconMapPin, TextLink } from '@/design-system';
import { ORG_ACCENT, RADIUS, SP } from '@/design-system/theme';
import { FormLabel } from '@/widgets/pickers/form-label';
import { pickerStyles } from '@/widgets/pickers/picker-styles';

import type { OrderOrigin } from './use-order-origin';

/** Where the goods are collected, with a switch between the main address and the device's position. */
export function OriginCard({ origin }: { origin: OrderOrigin }) {
  const t = useT();
  const { address, known } = origin;
  const title = address ? t('Үндсэн хаяг') : t('Одоогийн байршил');
  const position = origin.located
    ? t('Таны одоогийн байршил (GPS)')
    : t('Улаанбаатар (байршил тодорхойгүй)');

  return (
    <View>
      <FormLabel>{t('Хаяг')}</FormLabel>
      <Card style={styles.card}>
        <HStack gap={SP.md}>
          <IconBadge icon={IconMapPin} accent={ORG_ACCENT} radius={RADIUS.md} />
          <View style={pickerStyles.fill}>
            <Text style={pickerStyles.title}>{known ? title : '…'}</Text>
            <Text numberOfLines={1} style={pickerStyles.detail}>
              {known ? (address?.formatted ?? position) : '…'}
            </Text>
          </View>
        </HStack>
        {origin.canSwitch ? (
          <>
            <Divider />
            <TextLink
              label={address ? t('Одоогийн байршлыг ашиглах') : t('Үндсэн хаягийг ашиглах')}
              color={ORG_ACCENT.fg}
              onPress={origin.toggle}
            />
          </>
        ) : null}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md },
});
