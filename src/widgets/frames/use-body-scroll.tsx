import {
  RefreshControl,
  StyleSheet,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MAX_W, TOKENS, useRoleAccent } from '@/design-system/theme';

export interface BodyScrollOptions {
  /** Colours the spinner; the signed-in account's role by default. */
  accentRole?: string;
  refreshing?: boolean;
  /** Turns pull-to-refresh on. */
  onRefresh?: () => void;
  /** Padding and gap of the content. The bottom inset is added to its bottom padding. */
  contentStyle?: StyleProp<ViewStyle>;
}

function bottomPadding(style: StyleProp<ViewStyle>): number {
  const { paddingBottom, paddingVertical, padding } = StyleSheet.flatten([style]);
  const length = paddingBottom ?? paddingVertical ?? padding;
  return typeof length === 'number' ? length : 0;
}

/** What makes a scroll area or a list the body of a frame: width, inset and pull-to-refresh. */
export function useBodyScroll({
  accentRole,
  refreshing = false,
  onRefresh,
  contentStyle,
}: BodyScrollOptions) {
  const { bottom } = useSafeAreaInsets();
  const accent = useRoleAccent(accentRole);

  return {
    style: styles.body,
    contentContainerStyle: [
      styles.content,
      contentStyle,
      { paddingBottom: bottomPadding(contentStyle) + bottom },
    ],
    keyboardShouldPersistTaps: 'handled',
    refreshControl: onRefresh && (
      <RefreshControl
        refreshing={refreshing}
        onRefresh={onRefresh}
        colors={[accent.fg]}
        tintColor={TOKENS.inkSubtle}
      />
    ),
  } satisfies ScrollViewProps;
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  content: { flexGrow: 1, width: '100%', maxWidth: MAX_W.content, alignSelf: 'center' },
});
