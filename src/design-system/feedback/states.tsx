import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { NO_CONNECTION } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { CompactButton } from '@/design-system/controls/compact-button';
import { TextLink } from '@/design-system/controls/text-link';
import { IconBadge } from '@/design-system/display/icon-badge';
import { IconInbox, IconRefresh, IconWifiOff, type IconComponent } from '@/design-system/icons';
import { TONES, type Accent } from '@/design-system/theme/accents';
import { font, TOKENS, TYPE } from '@/design-system/theme/tokens';

interface StateProps {
  icon: IconComponent;
  iconSize: number;
  accent: Accent;
  title: string;
  body: string;
  bodyWidth: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

function State({ title, body, bodyWidth, style, children, ...disc }: StateProps) {
  return (
    <View style={[styles.column, style]}>
      <IconBadge {...disc} size={84} strokeWidth={1.6} />
      <Text style={styles.title}>{title}</Text>
      <Text style={[styles.body, { maxWidth: bodyWidth }]}>{body}</Text>
      {children}
    </View>
  );
}

interface EmptyStateProps extends Pick<StateProps, 'title' | 'body' | 'style'> {
  icon?: IconComponent;
  accent?: Accent;
  actionLabel?: string;
  actionIcon?: IconComponent;
  onAction?: () => void;
}

/** A centred message for an empty list, or for a feature that does not apply to the account. */
export function EmptyState({
  icon = IconInbox,
  accent = TONES.coral,
  actionLabel,
  actionIcon: ActionIcon,
  onAction,
  ...props
}: EmptyStateProps) {
  return (
    <State {...props} icon={icon} iconSize={34} accent={accent} bodyWidth={240}>
      {actionLabel ? (
        <CompactButton
          label={actionLabel}
          fill={accent.fg}
          icon={
            ActionIcon ? <ActionIcon size={17} strokeWidth={2.2} color={TOKENS.onBrand} /> : null
          }
          onPress={onAction}
          style={styles.action}
        />
      ) : null}
    </State>
  );
}

interface ErrorStateProps extends Partial<Pick<StateProps, 'title' | 'body' | 'style'>> {
  onRetry: () => void;
}

/** A centred message for a failed load, with a retry button and a link to help. */
export function ErrorState({ title, body, onRetry, style }: ErrorStateProps) {
  const t = useT();
  const { go } = useNav();

  return (
    <State
      icon={IconWifiOff}
      iconSize={36}
      accent={TONES.red}
      title={title ?? t('Алдаа гарлаа')}
      body={body || t(NO_CONNECTION)}
      bodyWidth={250}
      style={style}
    >
      <CompactButton
        label={t('Дахин оролдох')}
        fill={TOKENS.ink}
        icon={<IconRefresh size={16} strokeWidth={2} color={TOKENS.onBrand} />}
        onPress={onRetry}
        style={styles.action}
      />
      <TextLink
        label={t('Тусламж авах')}
        size={12.5}
        weight="400"
        color={TOKENS.inkMuted}
        onPress={() => go('/help')}
        style={styles.help}
      />
    </State>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 40 },
  title: font(16, '500', TOKENS.ink, { marginTop: 20, letterSpacing: -0.2, textAlign: 'center' }),
  body: { ...TYPE.prose, marginTop: 8, textAlign: 'center' },
  action: { marginTop: 20 },
  help: { marginTop: 14 },
});
