import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Loader } from './loader';
import { ErrorState } from './states';

interface LoadedProps {
  loading: boolean;
  error?: unknown;
  onRetry: () => void;
  /** The colour of the spinner. */
  color?: string;
  /** Shown in place of the spinner, such as skeleton cards. */
  placeholder?: ReactNode;
  children: ReactNode;
}

/** Shows its children once a read has loaded: before that a spinner, on failure a retry. */
export function Loaded({ loading, error, onRetry, color, placeholder, children }: LoadedProps) {
  if (error) return <ErrorState onRetry={onRetry} style={styles.padded} />;
  if (loading) return <>{placeholder ?? <Loader color={color} style={styles.padded} />}</>;
  return <>{children}</>;
}

const styles = StyleSheet.create({
  padded: { paddingVertical: 24 },
});
