import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useSettled } from '@/core/use-settled';
import { IconAlertTriangle, IconMapPin, NoteBlock, SecondaryButton } from '@/design-system';
import { TOKENS, TYPE } from '@/design-system/theme';
import { useGeolocation } from '@/domain/addresses/use-geolocation';
import { WebMap } from '@/widgets/maps/web-map';

import { addressOf, coordinatesOf } from './address-draft';
import { AddressSearch } from './address-search';
import { AreaFields } from './area-fields';
import { CoordinatePanel } from './coordinate-panel';
import { useAddressPicker, type AddressPickerProps } from './use-address-picker';
import { TYPING_PAUSE_MS } from './use-suggestions';

const MAP_HEIGHT = 240;

interface Props extends AddressPickerProps {
  /** Leaves out the area fields, where only the text and the point are kept. */
  hideArea?: boolean;
}

/** Takes an address by search, map tap, device position or coordinates, together with its area. */
export function AddressPicker({ hideArea, ...props }: Props) {
  const t = useT();
  const { location } = useGeolocation();
  const { draft, ...picker } = useAddressPicker(props);
  const address = addressOf(draft);
  // Every change reloads the map, so coordinates wait for the next digit.
  const shown = useSettled(draft, draft.coordinates ? TYPING_PAUSE_MS : 0);
  const marker = shown.place && {
    id: 'chosen',
    lat: shown.place.lat,
    lng: shown.place.lng,
    color: addressOf(shown) ? TOKENS.green : TOKENS.inkMuted,
  };

  return (
    <View style={styles.picker}>
      <AddressSearch
        text={draft.text}
        suggestions={picker.suggestions}
        onType={picker.type}
        onChoose={picker.choose}
      />
      {hideArea ? null : <AreaFields area={draft.area} onChange={picker.changeArea} />}
      <SecondaryButton
        size="md"
        leadingIcon={<IconMapPin size={16} />}
        onPress={() => picker.locate(location)}
      >
        {t('Одоогийн байршлыг ашиглах')}
      </SecondaryButton>
      <WebMap
        height={MAP_HEIGHT}
        onMapPress={(lng, lat) => picker.mark({ lat, lng })}
        onMarkerPress={picker.keep}
        {...(marker && { center: [marker.lng, marker.lat], zoom: 15, markers: [marker] })}
      />
      {address ? (
        <View style={styles.chosen}>
          <IconMapPin size={14} color={TOKENS.green} />
          <Text numberOfLines={2} style={styles.chosenText}>
            {address.formatted}
          </Text>
        </View>
      ) : (
        <NoteBlock icon={IconMapPin}>
          {t('Газрын зураг дээр дарж байршлаа тэмдэглэнэ үү.')}
        </NoteBlock>
      )}
      <CoordinatePanel
        texts={coordinatesOf(draft)}
        example={location}
        onChange={picker.typeCoordinates}
      />
      {draft.naming === 'failed' ? (
        <NoteBlock tone="amber" icon={IconAlertTriangle}>
          {t('Хаягийн нэр автоматаар тодорхойлогдсонгүй — гараар засаж болно.')}
        </NoteBlock>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { gap: 12 },
  chosen: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  chosenText: { ...TYPE.caption, flex: 1, color: TOKENS.green },
});
