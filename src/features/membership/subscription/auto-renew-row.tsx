import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Tap, ToggleTrack } from '@/design-system';
import { SP, TOKENS, TYPE, useRoleAccent } from '@/design-system/theme';
import { useLandingStats } from '@/domain/platform/queries';

interface AutoRenewRowProps {
  on: boolean;
  disabled: boolean;
  onPress: () => void;
}

export function AutoRenewRow({ on, disabled, onPress }: AutoRenewRowProps) {
  const t = useT();
  const accent = useRoleAccent();
  const leadDays = useLandingStats().stats.subscriptionAutorenewLeadDays;

  return (
    <Tap
      accessibilityRole="switch"
      aria-checked={on}
      disabled={disabled}
      onPress={() => onPress()}
      style={[styles.row, disabled && styles.disabled]}
    >
      <View style={styles.texts}>
        <Text style={TYPE.medium}>{t('Автоматаар сунгах')}</Text>
        <Text style={TYPE.caption}>
          {leadDays
            ? `${t('Хугацаа дуусахаас')} ${leadDays} ${t('хоногийн өмнө нэхэмжлэх үүснэ', leadDays)}`
            : t('Хугацаа дуусахын өмнө нэхэмжлэх автоматаар үүснэ')}
        </Text>
      </View>
      <ToggleTrack on={on} accent={accent} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SP.md,
    marginTop: SP.sm,
    paddingTop: SP.md,
    paddingBottom: SP.xs,
    borderTopWidth: 0.5,
    borderTopColor: TOKENS.hairline,
  },
  disabled: { opacity: 0.6 },
  texts: { flex: 1, gap: 2 },
});
