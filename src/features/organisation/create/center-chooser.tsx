import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useBackKey } from '@/core/navigation/use-back-key';
import { Dot, IconCheck, SecondaryButton } from '@/design-system';
import { font, ORG_ACCENT, SP, TOKENS, TYPE } from '@/design-system/theme';
import type { Center } from '@/domain/centers/records';
import { OpenNowBadge } from '@/widgets/hours/open-now-badge';
import { OrdersMap } from '@/widgets/maps/orders-map';
import { OptionFrame } from '@/widgets/pickers/option-rows';
import { pickerStyles } from '@/widgets/pickers/picker-styles';

import type { CenterChoice } from './use-center-choice';

const ORIGIN_MARKER = '__me__';

/** The buying points around the order's origin, on a map and in a list. */
export function CenterChooser({ choice, onClose }: { choice: CenterChoice; onClose: () => void }) {
  const t = useT();
  const { origin, centers, chosen } = choice;
  // Leaving would lose the form that the chooser is open in.
  useBackKey(onClose);
  const markers = useMemo(
    () => [
      { id: ORIGIN_MARKER, ...origin, color: ORG_ACCENT.fg },
      ...centers.map(({ centerId, centerName, address: { lat, lng } }) => ({
        id: centerId,
        lat,
        lng,
        color: TOKENS.green,
        title: centerName,
      })),
    ],
    [origin, centers],
  );

  function pick(center: Center | null) {
    choice.choose(center);
    onClose();
  }

  function pickMarker(id: string) {
    const center = centers.find(({ centerId }) => centerId === id);
    if (center) pick(center);
  }

  return (
    <View style={styles.chooser}>
      <Text style={TYPE.proseSm}>
        {t(
          'Ногоон тэмдэг бүр нэг дахивар нөөцийн цэг. Газрын зураг дээрээс, эсвэл доорх жагсаалтаас сонгоно уу.',
        )}
      </Text>
      <OrdersMap center={origin} markers={markers} onMarkerClick={pickMarker} />
      {centers.length > 0 ? (
        <View accessibilityRole="radiogroup" style={pickerStyles.box}>
          {centers.map((center, index) => (
            <CenterOption
              key={center.centerId}
              center={center}
              first={index === 0}
              chosen={center.centerId === chosen?.centerId}
              refusedCount={choice.refusedBy(center).length}
              onPress={() => pick(center)}
            />
          ))}
        </View>
      ) : null}
      <SecondaryButton size="md" onPress={() => pick(null)}>
        {t('Аль ч цэг болно')}
      </SecondaryButton>
      <SecondaryButton size="md" onPress={onClose}>
        {t('Буцах')}
      </SecondaryButton>
    </View>
  );
}

interface CenterOptionProps {
  center: Center;
  first: boolean;
  chosen: boolean;
  /** How many of the selected materials the center does not buy. */
  refusedCount: number;
  onPress: () => void;
}

function CenterOption({ center, refusedCount, ...option }: CenterOptionProps) {
  const t = useT();

  return (
    <OptionFrame {...option} kind="radio" accent={ORG_ACCENT}>
      <Dot size={8} color={TOKENS.green} />
      <View style={styles.texts}>
        <Text style={option.chosen ? styles.chosenName : TYPE.mediumLg}>{center.centerName}</Text>
        <OpenNowBadge weekHours={center.weekHours} />
        {refusedCount > 0 ? (
          <Text style={styles.refused}>
            {`${t('Таны сонгосноос')} ${refusedCount} ${t('зүйлийг авдаггүй', refusedCount)}`}
          </Text>
        ) : null}
      </View>
      {option.chosen ? <IconCheck size={18} strokeWidth={2.4} color={ORG_ACCENT.fg} /> : null}
    </OptionFrame>
  );
}

const styles = StyleSheet.create({
  chooser: { gap: 10 },
  texts: { flex: 1, gap: SP.xs },
  chosenName: font(14, '700', ORG_ACCENT.fg),
  refused: { ...TYPE.mutedXs, color: TOKENS.amber },
});
