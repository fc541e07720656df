import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useSettled } from '@/core/use-settled';
import { IconAlertTriangle, IconMapPin, NoteBlock, SecondaryButton } from '@/design-system';
import { TOKENS, TYPE } from '@/design-system/theme';
import { useGeolocation } from '@/domain/addresses/use-geolocation';
import { WebMap } from '@/widgets/maps/web-map';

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
  const picker = useAddressPicker(props);
  // Every new point reloads the map, so typed ones wait for the next digit.
  const shown = useSettled(picker.place, TYPING_PAUSE_MS);

  return (
    <View style={styles.picker}>
      <AddressSearch
        text={picker.text}
        suggestions={picker.suggestions}
        onType={picker.type}
        onChoose={picker.choose}
      />
      {hideArea ? null : <AreaFields area={picker.area} onChange={picker.changeArea} />}
      <SecondaryButton
        size="md"
        leadingIcon={<IconMapPin size={16} />}
        onPress={() => picker.markDevice(location)}
      >
        {t('Одоогийн байршлыг ашиглах')}
      </SecondaryButton>
      <WebMap
        height={MAP_HEIGHT}
        onMapPress={(lng, lat) => picker.mark({ lat, lng })}
        {...(shown && {
          center: [shown.lng, shown.lat],
          zoom: 15,
          markers: [{ id: 'chosen', lat: shown.lat, lng: shown.lng, color: TOKENS.green }],
        })}
      />
      {picker.place ? (
        <View style={styles.chosen}>
          <IconMapPin size={14} color={TOKENS.green} />
          <Text numberOfLines={2} style={styles.chosenText}>
            {picker.place.formatted}
          </Text>
        </View>
      ) : (
        <Text style={TYPE.caption}>{t('Газрын зураг дээр дарж байршлаа тэмдэглэнэ үү.')}</Text>
      )}
      <CoordinatePanel
        texts={picker.coordinates}
        example={location}
        onChange={picker.typeCoordinates}
        onEnd={picker.endCoordinates}
      />
      {picker.nameUnresolved ? (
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
