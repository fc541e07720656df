import { StyleSheet, Text, View } from 'react-native';

import { fmtMntAfter } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { HStack, IconButton, IconX } from '@/design-system';
import { TYPE } from '@/design-system/theme';

import { QtyStepper } from '../qty-stepper';
import type { CartLine } from '../use-cart-lines';

interface CartLineRowProps {
  line: CartLine;
  /** A quantity of 0 takes the product out. */
  onQty: (qty: number) => void;
}

/** One product in the cart. */
export function CartLineRow({ line, onQty }: CartLineRowProps) {
  const t = useT();
  const { product, qty, lineMnt } = line;

  return (
    <HStack role="group" aria-label={product.name} gap={6}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={TYPE.medium}>
          {product.name}
        </Text>
        <Text style={TYPE.caption}>{fmtMntAfter(product.priceMnt)}</Text>
      </View>
      <QtyStepper qty={qty} onDec={() => onQty(qty - 1)} onInc={() => onQty(qty + 1)} />
      <Text style={TYPE.strongXs}>{fmtMntAfter(lineMnt)}</Text>
      <IconButton
        icon={IconX}
        label={t('Хасах')}
        size={24}
        iconSize={15}
        onPress={() => onQty(0)}
      />
    </HStack>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2 },
});
