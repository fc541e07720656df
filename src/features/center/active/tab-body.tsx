import { StyleSheet } from 'react-native';

import type { ReadStatus } from '@/core/backend/live';
import { useRefreshing } from '@/core/use-refreshing';
import { Loaded } from '@/design-system';
import { CTR_ACCENT, SP } from '@/design-system/theme';

/** The padding and pull-to-refresh that the scrolling body of every tab has. */
export function useTabBody() {
  return { ...useRefreshing(), contentStyle: styles.content };
}

/** A read's spinner or failure, to stand above whichever of its rows did arrive. */
export function ReadNotice({ read }: { read: ReadStatus }) {
  return (
    <Loaded loading={read.loading} error={read.error} onRetry={read.retry} color={CTR_ACCENT.fg}>
      {null}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10, paddingHorizontal: SP.lg, paddingBottom: SP.xxl },
});
