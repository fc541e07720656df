import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Tap } from '@/design-system/controls/tap';
import { BarTitles } from '@/design-system/display/bar-titles';
import { IconChevronLeft } from '@/design-system/icons';
import { roleAccent, TOKENS, TYPE, useChromeRole } from '@/design-system/theme';

import { headerStyles } from './header-styles';

export interface ScreenHeaderProps {
  title: string;
  subtitle?: string;
  /** Renders the back button. */
  onBack?: () => void;
  /** Rendered at the right end of the bar. */
  action?: ReactNode;
  /** An account type or route group that colours the arrow; the signed-in account's by default. */
  role?: string;
}

/** The app bar of an inner screen. */
export function ScreenHeader({ title, subtitle, onBack, action, role }: ScreenHeaderProps) {
  const t = useT();
  const chromeRole = useChromeRole();
  const arrowRole = role ?? chromeRole;

  return (
    <View style={[headerStyles.bar, styles.bar, { paddingLeft: onBack ? 12 : 20 }]}>
      {onBack ? (
        <Tap
          aria-label={t('Буцах')}
          hitSlop={6}
          pressedOpacity={0.7}
          onPress={() => onBack()}
          style={headerStyles.roundButton}
        >
          <IconChevronLeft
            size={17}
            strokeWidth={2}
            color={arrowRole ? roleAccent(arrowRole).fg : TOKENS.ink}
          />
        </Tap>
      ) : null}
      <BarTitles
        title={title}
        subtitle={subtitle}
        titleStyle={styles.title}
        subtitleStyle={styles.subtitle}
      />
      {action}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 52, gap: 10 },
  title: { ...TYPE.screenTitle, fontWeight: '600' },
  subtitle: { ...TYPE.mutedXs, marginTop: 1 },
});
