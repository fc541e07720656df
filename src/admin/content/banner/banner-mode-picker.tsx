import { use } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ACard, AdminReadOnlyContext, TEXT, useStaffAction } from '@/admin/kit';
import { adminUpdateSettings, type MediaSettings } from '@/admin/shared/settings-calls';
import { useT } from '@/core/language/use-t';
import { HStack, Tap } from '@/design-system';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';

type Mode = MediaSettings['bannerImageMode'];

const MODES = [
  { value: 'split', label: 'Бичвэр + зураг', hint: 'Уриа зүүнд, зураг баруунд' },
  { value: 'full', label: 'Зөвхөн зураг', hint: 'Зураг баннерыг бүтнээр эзэлнэ' },
] as const;

interface BannerModePickerProps {
  mode: Mode;
  hasPicture: boolean;
  /** Whether the server has confirmed `mode` and `hasPicture`. */
  confirmed: boolean;
}

export function BannerModePicker({ mode, hasPicture, confirmed }: BannerModePickerProps) {
  const t = useT();
  const readOnly = use(AdminReadOnlyContext);
  const pick = useStaffAction((bannerImageMode: Mode) => adminUpdateSettings({ bannerImageMode }), {
    done: t('Хадгаллаа'),
    failed: 'Хадгалахад алдаа гарлаа.',
  });
  const disabled = readOnly || pick.busy || !hasPicture || !confirmed;

  return (
    <ACard style={styles.card}>
      <Text accessibilityRole="header" style={TEXT.heading}>
        {t('Баннерыг хэрхэн харуулах')}
      </Text>
      <Text style={TEXT.prose}>
        {hasPicture
          ? t(
              'Зөвхөн зураг горимд уриа бичвэр болон цэнхэр дэвсгэр гарахгүй — тавьсан зураг бүтэн баннер болно.',
            )
          : t('Эхлээд дээрээс баннерын зургаа тавина уу. Зураггүй үед энэ сонголт ажиллахгүй.')}
      </Text>
      <HStack role="radiogroup" gap={SP.sm} align="stretch">
        {MODES.map(({ value, label, hint }) => (
          <Tap
            key={value}
            accessibilityRole="radio"
            aria-checked={value === mode}
            disabled={disabled}
            onPress={() => value !== mode && pick.run(value)}
            style={[styles.option, value === mode && styles.marked, disabled && styles.disabled]}
          >
            <Text style={TEXT.rowTitle}>{t(label)}</Text>
            <Text style={TEXT.meta}>{t(hint)}</Text>
          </Tap>
        ))}
      </HStack>
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.sm },
  option: {
    flex: 1,
    gap: 2,
    padding: SP.md,
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.hairlineStrong,
  },
  marked: { borderColor: TOKENS.coral, backgroundColor: TOKENS.coralSoft },
  disabled: { opacity: 0.55 },
});
