import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useLang, useT } from '@/core/language/use-t';
import { IconMenu, Tap } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';
import { BrandBlock } from '@/widgets/frames/brand-block';
import { headerStyles } from '@/widgets/frames/header-styles';

/** The button is labelled in the language that it switches to. */
const LANGUAGE_SWITCH = {
  mn: { to: 'en', text: 'EN', label: 'Switch to English' },
  en: { to: 'mn', text: 'MN', label: 'Монгол хэл рүү шилжих' },
} as const;

interface HeaderButtonProps {
  label: string;
  onPress: () => void;
  /** Widens the button to fit a short text. */
  wide?: boolean;
  children: ReactNode;
}

function HeaderButton({ label, onPress, wide, children }: HeaderButtonProps) {
  return (
    <Tap
      aria-label={label}
      onPress={() => onPress()}
      pressedOpacity={0.7}
      style={[headerStyles.roundButton, wide && styles.wide]}
    >
      {children}
    </Tap>
  );
}

/** The landing's top bar: the brand, the language switch and the menu button. */
export function LandingBar({ onOpenMenu }: { onOpenMenu: () => void }) {
  const t = useT();
  const { lang, setLang } = useLang();
  const { to, text, label } = LANGUAGE_SWITCH[lang];

  return (
    <View style={[headerStyles.bar, styles.bar]}>
      <BrandBlock emblemSize={44} />
      <HeaderButton wide label={label} onPress={() => setLang(to)}>
        <Text style={styles.language}>{text}</Text>
      </HeaderButton>
      <HeaderButton label={t('Цэс')} onPress={onOpenMenu}>
        <IconMenu size={19} />
      </HeaderButton>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: SP.sm, paddingLeft: SP.lg },
  wide: { width: 'auto', minWidth: 38, paddingHorizontal: 14 },
  language: TYPE.bold,
});
