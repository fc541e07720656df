import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { IconMapPin, SearchField, Tap } from '@/design-system';
import { RADIUS, TOKENS, TYPE } from '@/design-system/theme';
import type { Place } from '@/domain/addresses/picked-address';

interface AddressSearchProps {
  text: string;
  suggestions: readonly Place[];
  onType: (text: string) => void;
  onChoose: (place: Place) => void;
}

/** The picker's search box with the geocoder's suggestions under it. */
export function AddressSearch({ text, suggestions, onType, onChoose }: AddressSearchProps) {
  const t = useT();

  return (
    <View style={styles.search}>
      <SearchField
        icon={IconMapPin}
        value={text}
        placeholder={t('Хаягаа хайх (гудамж, байр, дугаар)…')}
        clearLabel={t('Цэвэрлэх')}
        onChangeText={onType}
      />
      {suggestions.length > 0 && (
        <View style={styles.list}>
          {suggestions.map((place, index) => (
            <Suggestion key={index} place={place} ruled={index > 0} onPress={onChoose} />
          ))}
        </View>
      )}
    </View>
  );
}

interface SuggestionProps {
  place: Place;
  ruled: boolean;
  onPress: (place: Place) => void;
}

function Suggestion({ place, ruled, onPress }: SuggestionProps) {
  const [head = '', ...tail] = place.formatted.split(',');
  const rest = tail.join(',').trim();

  return (
    <Tap onPress={() => onPress(place)} style={[styles.row, ruled && styles.ruled]}>
      <IconMapPin size={15} color={TOKENS.inkMuted} />
      <View style={styles.lines}>
        <Text numberOfLines={1} style={TYPE.bodySm}>
          {head.trim() || place.formatted}
        </Text>
        {rest ? (
          <Text numberOfLines={1} style={TYPE.caption}>
            {rest}
          </Text>
        ) : null}
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  search: { gap: 6 },
  list: {
    borderRadius: RADIUS.md,
    borderWidth: 0.5,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: TOKENS.hairline },
  lines: { flex: 1, gap: 2 },
});
