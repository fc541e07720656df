import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Tap } from '@/design-system/controls/tap';
import { IconBadge } from '@/design-system/display/icon-badge';
import { IconCheck, IconPlus, IconUpload } from '@/design-system/icons';
import { TONES } from '@/design-system/theme/accents';
import { RADIUS, TOKENS, TYPE } from '@/design-system/theme/tokens';

const EMPTY_SQUARE = {
  icon: IconUpload,
  iconSize: 17,
  color: TOKENS.inkSubtle,
  background: TOKENS.bg,
};
const FILLED_SQUARE = { icon: IconCheck, iconSize: 18, strokeWidth: 2.2, accent: TONES.green };

interface UploadSlotProps {
  label: string;
  /** Shown under the label while the slot is empty. */
  sub: string;
  filled: boolean;
  optional?: boolean;
  onPress: () => void;
}

function Invitation({ filled, optional }: Pick<UploadSlotProps, 'filled' | 'optional'>) {
  const t = useT();
  if (filled) return <Text style={styles.replace}>{t('Солих')}</Text>;
  if (optional) return <Text style={TYPE.hintSm}>{t('нэмэх')}</Text>;
  return <IconPlus size={18} color={TOKENS.inkSubtle} />;
}

/** The place of one document in a form. */
export function UploadSlot({ label, sub, filled, optional, onPress }: UploadSlotProps) {
  const t = useT();

  return (
    <Tap onPress={() => onPress()} style={[styles.slot, filled ? styles.filled : styles.empty]}>
      <IconBadge {...(filled ? FILLED_SQUARE : EMPTY_SQUARE)} radius={RADIUS.sm} />
      <View style={styles.texts}>
        <Text style={TYPE.mediumSm}>{label}</Text>
        <Text style={[TYPE.hintSm, { color: filled ? TOKENS.inkMuted : TOKENS.inkSubtle }]}>
          {filled ? `document.jpg · ${t('ачаалсан')}` : sub}
        </Text>
      </View>
      <Invitation filled={filled} optional={optional} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  slot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 12,
    padding: 14,
    borderRadius: RADIUS.md,
  },
  empty: { borderWidth: 1, borderStyle: 'dashed', borderColor: TOKENS.hairline },
  filled: {
    borderWidth: 0.5,
    borderStyle: 'solid',
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  texts: { flex: 1, gap: 1 },
  replace: { ...TYPE.mutedXs, color: TOKENS.coral },
});
