import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import {
  IconAlertTriangle,
  IconMapPin,
  NoteBlock,
  SecondaryButton,
  useToast,
} from '@/design-system';
import { TOKENS, TYPE } from '@/design-system/theme';
import { isGeographyComplete } from '@/domain/addresses/picked-address';
import { locateDevice, useGeolocation } from '@/domain/addresses/use-geolocation';
import { WebMap } from '@/widgets/maps/web-map';

import { addressOf, coordinatesOf, textOf } from './address-draft';
import { AddressSearch } from './address-search';
import { AreaFields, DetailField } from './area-fields';
import { CoordinatePanel } from './coordinate-panel';
import { useAddressPicker, type AddressPickerProps } from './use-address-picker';

const MAP_HEIGHT = 240;

interface Props extends AddressPickerProps {
  /** Leaves out the area, which would not be kept: it does not move the place. */
  hideArea?: boolean;
  /** Leaves out the building and flat, which would not be kept either. */
  hideDetail?: boolean;
  /** Asks for the area, for as long as it is not complete. */
  areaNote?: string;
}

/** Takes an address by search, map tap, device position or coordinates, together with its area. */
export function AddressPicker({ hideArea, hideDetail, areaNote, ...props }: Props) {
  const t = useT();
  const toast = useToast();
  const { location, source } = useGeolocation();
  const { draft, shown, ...picker } = useAddressPicker(props);
  const address = addressOf(draft);
  // Any change of it reloads the map, so its colour does not follow what is typed.
  const marker = shown && { id: 'chosen', lat: shown.lat, lng: shown.lng, color: TOKENS.green };

  const locating = useAction(
    async () => {
      const point = await locateDevice();
      if (!point) throw new Error('Байршил тодорхойгүй');
      picker.locate(point);
    },
    undefined,
    { hold: true, onError: toast.error },
  );

  return (
    <View style={styles.picker}>
      <AddressSearch
        text={textOf(draft)}
        suggestions={picker.suggestions}
        onType={picker.type}
        onChoose={picker.choose}
      />
      {hideArea ? null : <AreaFields area={draft.area} onChange={picker.changeArea} />}
      {hideDetail ? null : <DetailField area={draft.area} onChange={picker.changeArea} />}
      <SecondaryButton
        size="md"
        leadingIcon={<IconMapPin size={16} />}
        busy={source === 'pending' || locating.busy}
        onPress={locating.run}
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
          {draft.naming === 'running'
            ? t('Уншиж байна…')
            : t('Газрын зураг дээр дарж байршлаа тэмдэглэнэ үү.')}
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
      {areaNote && !isGeographyComplete(draft.area) ? (
        <NoteBlock tone="amber" icon={IconAlertTriangle}>
          {draft.area.district ? t('Хороогоо сонгоно уу.') : areaNote}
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
