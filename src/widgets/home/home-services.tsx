import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { SP } from '@/design-system/theme';
import { usePointsBalance } from '@/domain/wallet/queries';
import { TourStep } from '@/widgets/tour/tour-step';

import { ServiceGrid } from './service-grid';
import { pointsSubtitle, type ServiceTile } from './service-tiles';

interface HomeServicesProps {
  tiles: readonly ServiceTile[];
  /** What the guided tour says at this, its first stop. */
  tourText: string;
  /** Subtitles of further tiles, by tile id. */
  subtitles?: Readonly<Record<string, string>>;
}

/** A home's service tiles, with the points balance on the points tile. */
export function HomeServices({ tiles, tourText, subtitles }: HomeServicesProps) {
  const t = useT();
  const balance = usePointsBalance();
  const points = balance === undefined ? '…' : pointsSubtitle(t, balance);

  return (
    <View style={styles.services}>
      <TourStep name="services" order={1} text={tourText}>
        <ServiceGrid tiles={tiles} subtitles={{ points, ...subtitles }} />
      </TourStep>
    </View>
  );
}

const styles = StyleSheet.create({
  services: { marginTop: SP.lg },
});
