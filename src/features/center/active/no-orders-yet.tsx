import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { IconBadge, IconMapPin, IconTruck, PrimaryButton } from '@/design-system';
import { CTR_ACCENT, SP, TOKENS, TYPE } from '@/design-system/theme';

/** Sends a buying point that has never claimed an order off to find one. */
export function NoOrdersYet() {
  const t = useT();
  const { go } = useNav();

  return (
    <View style={styles.block}>
      <IconBadge icon={IconTruck} accent={CTR_ACCENT} size={72} iconSize={30} />
      <Text style={styles.text}>{t('Идэвхтэй захиалга алга. Шинээр авч эхлээрэй.')}</Text>
      <PrimaryButton
        size="md"
        accent={CTR_ACCENT.fg}
        leadingIcon={<IconMapPin size={16} color={TOKENS.onBrand} />}
        onPress={() => go('/ctr/discover')}
        style={styles.button}
      >
        {t('Захиалга авах')}
      </PrimaryButton>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SP.lg, padding: 40 },
  text: { ...TYPE.plain, color: TOKENS.inkMuted, lineHeight: 20, textAlign: 'center' },
  button: { width: 'auto', paddingHorizontal: SP.xxl },
});
