import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card, IconBadge, IconPlus, IconTruck, PrimaryButton } from '@/design-system';
import { CTR_ACCENT, SP, TOKENS, TYPE } from '@/design-system/theme';

/** Sends a center without vehicles to add one. */
export function NoVehicleCard() {
  const t = useT();
  const { go } = useNav();

  return (
    <Card style={styles.card}>
      <IconBadge icon={IconTruck} accent={CTR_ACCENT} size={52} />
      <Text style={TYPE.heading}>{t('Машин бүртгээгүй байна')}</Text>
      <Text style={styles.text}>{t('Маршрут зохиохын тулд эхлээд машин нэмнэ үү.')}</Text>
      <PrimaryButton
        size="md"
        accent={CTR_ACCENT.fg}
        leadingIcon={<IconPlus size={16} color={TOKENS.onBrand} />}
        onPress={() => go('/profile/vehicles')}
      >
        {t('Машин нэмэх')}
      </PrimaryButton>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 10, padding: SP.xl },
  text: { ...TYPE.muted, textAlign: 'center' },
});
