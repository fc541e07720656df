import { StyleSheet } from 'react-native';

import { AdminScreen } from '@/admin/kit';
import { usePlatformSettings } from '@/admin/shared/use-platform-settings';
import { errorMessage } from '@/core/backend/error-message';
import { useT } from '@/core/language/use-t';
import { ErrorNote, LoaderScreen } from '@/design-system';
import { TOKENS } from '@/design-system/theme';

import { SettingsEditor } from './settings-editor';

export function SettingsAdmin() {
  const t = useT();
  const { stored, ...read } = usePlatformSettings();
  const { loading, error } = read;

  return (
    <AdminScreen
      title={t('Тохиргоо')}
      subtitle={t('Платформын тохиргоо')}
      contentStyle={loading ? styles.filling : undefined}
    >
      {error ? (
        <ErrorNote>{`${t('Тохиргоо ачаалахад алдаа гарлаа')}: ${t(errorMessage(error))}`}</ErrorNote>
      ) : loading ? (
        <LoaderScreen color={TOKENS.coral} />
      ) : (
        <SettingsEditor stored={stored} read={read} />
      )}
    </AdminScreen>
  );
}

const styles = StyleSheet.create({
  filling: { flexGrow: 1 },
});
