import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { SearchField, StatusPill } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';
import { OfflineBanner } from '@/widgets/frames/offline-banner';

import { AdminReadOnlyContext } from '../read-only';
import { AppBar, type AppBarProps } from './app-bar';

export interface AdminSearch {
  value: string;
  onChange: (text: string) => void;
  placeholder?: string;
  onSubmit?: () => void;
}

export interface AdminFrameProps extends AppBarProps {
  search?: AdminSearch | false;
  readOnly?: boolean;
  children?: ReactNode;
}

/** The padding and spacing of a page's body. */
export const BODY_STYLE = { padding: SP.lg, gap: SP.lg };

/** What every page has above its body: the app bar, the offline banner and the sub-header. */
export function AdminFrame({ search, readOnly = false, children, ...bar }: AdminFrameProps) {
  const t = useT();

  return (
    <AdminReadOnlyContext value={readOnly}>
      <View style={styles.page}>
        <AppBar {...bar} />
        <OfflineBanner />
        {readOnly || search ? (
          <View style={styles.subHeader}>
            {readOnly ? (
              <StatusPill dot tone="amber">
                {t('Зөвхөн харах горим')}
              </StatusPill>
            ) : null}
            {search ? <SearchBox {...search} /> : null}
          </View>
        ) : null}
        {children}
      </View>
    </AdminReadOnlyContext>
  );
}

function SearchBox({ value, onChange, placeholder, onSubmit }: AdminSearch) {
  const t = useT();

  return (
    <SearchField
      value={value}
      onChangeText={onChange}
      placeholder={placeholder ?? t('Хайх…')}
      iconSize={15}
      clearLabel={t('Хайлт цэвэрлэх')}
      returnKeyType={onSubmit ? 'search' : 'done'}
      onSubmitEditing={() => onSubmit?.()}
      style={styles.search}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: TOKENS.bg },
  subHeader: {
    gap: SP.sm,
    paddingVertical: 10,
    paddingHorizontal: SP.lg,
    borderBottomWidth: 0.5,
    borderBottomColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
  search: { height: 40, backgroundColor: TOKENS.bg },
});
