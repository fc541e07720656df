import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Card, Picture } from '@/design-system';
import { font, TOKENS, TYPE } from '@/design-system/theme';
import { priceLabel } from '@/domain/devices/price-label';
import type { DeviceNode } from '@/domain/devices/records';
import { NODE_FADE_MS } from '@/widgets/devices/node-art';

/** What is known of the node in view; nothing when it has no picture, price or note. */
export function PriceCard({ node, hasChildren }: { node: DeviceNode; hasChildren: boolean }) {
  const t = useT();
  const { imageUrl, note } = node;
  const price = priceLabel(node);
  if (!price && !imageUrl && !note) return null;

  return (
    <Card flush>
      {imageUrl ? (
        <Picture uri={imageUrl} fit="contain" fadeMs={NODE_FADE_MS} style={styles.picture} />
      ) : null}
      {price || note ? (
        <View style={styles.texts}>
          {price ? (
            <View>
              <Text style={styles.label}>{hasChildren ? t('Ойролцоогоор') : t('Үнэ')}</Text>
              <Text style={styles.price}>{price}</Text>
            </View>
          ) : null}
          {note ? <Text style={styles.note}>{note}</Text> : null}
        </View>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  picture: { aspectRatio: 4 / 3, backgroundColor: TOKENS.card },
  texts: { gap: 6, padding: 16 },
  label: { ...TYPE.mediumXs, color: TOKENS.inkMuted, textAlign: 'center' },
  price: font(26, '700', TOKENS.price, { letterSpacing: -0.6, textAlign: 'center' }),
  note: { ...TYPE.mutedLg, lineHeight: 19, textAlign: 'center' },
});
