import { StyleSheet, Text, View } from 'react-native';

import { lookup } from '@/core/lookup';

import { TOKENS } from './theme/tokens';

const TDB = { letters: 'TDB', color: '#00437A' };
const UNKNOWN_BANK = { letters: '?', color: TOKENS.inkMuted };

const BANK_TILES = {
  khan: { letters: 'ХА', color: '#0E7A3C' },
  tdb: TDB,
  golomt: { letters: 'ГО', color: '#B3122C' },
  state: { letters: 'ТӨ', color: '#1F5FA8' },
  xacbank: { letters: 'ХАС', color: '#D9541E' },
  capitron: { letters: 'КА', color: '#2E3D8F' },
  bogd: { letters: 'БО', color: '#0F7C74' },
  transbank: { letters: 'ТХБ', color: '#16355E' },
  arig: { letters: 'АР', color: '#6A2D86' },
  mbank: { letters: 'М', color: '#C21A6B' },
  chinggis: { letters: 'ЧХ', color: '#8A6410' },
  nibank: { letters: 'NI', color: '#0B5F52' },
  trade_development: TDB,
};

/** A bank's letter tile, placed before its name. `bank` is the id stored in `bankName`. */
export function BankMark({ bank, size = 30 }: { bank: string | undefined; size?: number }) {
  const { letters, color } = lookup(BANK_TILES, bank) ?? UNKNOWN_BANK;
  const tile = { width: size, height: size, borderRadius: size * 0.28, backgroundColor: color };
  const fontSize = size * (letters.length >= 3 ? 0.3 : 0.38);

  return (
    <View aria-hidden style={[styles.centred, { width: size * 2.4, height: size }]}>
      <View style={[styles.centred, tile]}>
        <Text allowFontScaling={false} style={[styles.letters, { fontSize }]}>
          {letters}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
  letters: { color: TOKENS.onBrand, fontWeight: '700', letterSpacing: -0.2 },
});
