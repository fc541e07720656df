import { StyleSheet } from 'react-native';

import { Loader } from '@/design-system';
import { SP } from '@/design-system/theme';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

/** Says that a ledger is empty, but not before it has been read. */
export function NoEntries({ loading, text }: { loading: boolean; text: string }) {
  return loading ? <Loader style={styles.loader} /> : <ShellEmptyState text={text} />;
}

const styles = StyleSheet.create({
  loader: { paddingVertical: SP.xxl },
});
