import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Card, Divider, HStack, InfoRow } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';
import { formatWasteAmount, wasteCategoryOf } from '@/domain/orders/haul';
import type { PickupOrder } from '@/domain/orders/records';
import { EvidenceThumb } from '@/widgets/settlement/evidence-thumb';

import { HaulBadge } from '../order/haul-badge';

/** What a haul asks to have taken away: the kind of waste, how much, and its photos. */
export function HaulWasteDetails({ order }: { order: PickupOrder }) {
  const t = useT();
  const { wasteDescription, wastePhotoUrls } = order;

  return (
    <Card style={styles.card}>
      <HStack gap={SP.sm}>
        <Text style={styles.category}>{t(wasteCategoryOf(order))}</Text>
        <HaulBadge />
      </HStack>
      <Divider />
      <InfoRow label={t('Хэмжээ')} value={formatWasteAmount(order)} />
      {wasteDescription ? <Text style={TYPE.prose}>{wasteDescription}</Text> : null}
      {wastePhotoUrls.length > 0 ? (
        <HStack gap={SP.sm} align="flex-start">
          {wastePhotoUrls.map((url, index) => (
            <View key={index} style={styles.photo}>
              <EvidenceThumb path={url} label={`${t('Зураг')} ${index + 1}`} height={84} />
            </View>
          ))}
        </HStack>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.sm },
  category: { ...TYPE.heading, flex: 1 },
  photo: { flex: 1 },
});
