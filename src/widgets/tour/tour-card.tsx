import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Tap } from '@/design-system/controls/tap';
import { IconCheck } from '@/design-system/icons';
import { RADIUS, TOKENS, TYPE } from '@/design-system/theme';

import type { Tour, TourView } from './create-tour';

/** The explanation of one step, with the ways to go on or leave. */
export function TourCard({ tour, view }: { tour: Tour; view: TourView }) {
  const t = useT();
  const { index, total, text, neverAgain } = view;

  return (
    <>
      <Text style={styles.counter}>{`${index + 1} / ${total}`}</Text>
      <Text aria-live="polite" style={styles.text}>
        {text}
      </Text>
      <Tap
        accessibilityRole="checkbox"
        aria-checked={neverAgain}
        hitSlop={6}
        onPress={tour.toggleNeverAgain}
        style={styles.choice}
      >
        <View style={[styles.box, neverAgain && styles.ticked]}>
          {neverAgain ? <IconCheck size={13} strokeWidth={3} color={TOKENS.onBrand} /> : null}
        </View>
        <Text style={TYPE.mutedSm}>{t('Дахин харуулахгүй')}</Text>
      </Tap>
      <View style={styles.footer}>
        <Tap hitSlop={10} onPress={tour.finish}>
          <Text style={styles.skip}>{t('Алгасах')}</Text>
        </Tap>
        <Tap pressedOpacity={0.85} onPress={tour.next} style={styles.next}>
          <Text style={styles.nextLabel}>{index + 1 === total ? t('Дуусгах') : t('Цааш')}</Text>
        </Tap>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  counter: { ...TYPE.tagXs, color: TOKENS.inkSubtle },
  text: { ...TYPE.plain, lineHeight: 20 },
  choice: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.sm,
    borderWidth: 1.5,
    borderColor: TOKENS.hairlineStrong,
  },
  ticked: { borderColor: TOKENS.brand, backgroundColor: TOKENS.brand },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  skip: { ...TYPE.mediumSm, color: TOKENS.inkMuted },
  next: {
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.brand,
  },
  nextLabel: { ...TYPE.strongXs, color: TOKENS.onBrand },
});
