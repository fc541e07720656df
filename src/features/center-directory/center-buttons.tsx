import { StyleSheet, View } from 'react-native';

import { dial } from '@/core/device/open-url';
import { useT } from '@/core/language/use-t';
import {
  IconMapPin,
  IconNavigation,
  IconPhone,
  PrimaryButton,
  SecondaryButton,
} from '@/design-system';
import { TOKENS } from '@/design-system/theme';
import { openDirections, openPlaceInMaps } from '@/domain/addresses/maps-links';
import type { LocatedCenter } from '@/domain/centers/records';

/** The foot of a buying point's page: call it, see where it is, drive there. */
export function CenterButtons({ center, accent }: { center: LocatedCenter; accent: string }) {
  const t = useT();
  const { centerName, phone } = center;
  const { lat, lng } = center.address;

  return (
    <View style={styles.row}>
      {phone ? (
        <SecondaryButton
          size="md"
          leadingIcon={<IconPhone size={16} />}
          onPress={() => dial(phone)}
          style={styles.button}
        >
          {t('Залгах')}
        </SecondaryButton>
      ) : null}
      <SecondaryButton
        size="md"
        leadingIcon={<IconMapPin size={16} />}
        onPress={() => void openPlaceInMaps(lat, lng, centerName)}
        style={styles.button}
      >
        {t('Хаяг')}
      </SecondaryButton>
      <PrimaryButton
        size="md"
        accent={accent}
        leadingIcon={<IconNavigation size={16} color={TOKENS.onBrand} />}
        onPress={() => void openDirections(lat, lng, centerName)}
        style={styles.button}
      >
        {t('Зам заах')}
      </PrimaryButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  // Thirds of the row, unless a label needs more.
  button: { flexGrow: 1, width: 'auto', minWidth: '30%', paddingHorizontal: 2 },
});
