import { StyleSheet, Text } from 'react-native';

import { ACard, ButtonRow, RowSwitch, TEXT, useStaffAction } from '@/admin/kit';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import { isAnswered, type ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { IconVideo } from '@/design-system';
import { SP } from '@/design-system/theme';

import { IntroCardHead } from './intro-card-head';

export function AutoplayCard({ on, read }: { on: boolean; read: ReadStatus }) {
  const t = useT();
  const toggleAutoPlay = useStaffAction(() => adminUpdateSettings({ introAutoPlayEnabled: !on }), {
    done: on ? t('Авто тоглуулах унтарсан') : t('Авто тоглуулах асаалттай'),
    failed: 'Хадгалахад алдаа гарлаа.',
  });

  return (
    <ACard style={styles.card}>
      <IntroCardHead
        icon={IconVideo}
        title={t('Видео автоматаар тоглуулах')}
        text={t('Хэрэглэгч хуудсандаа ороход интро видео шууд (товч дэлгэлгүй) тоглоно.')}
      />
      <ButtonRow>
        {isAnswered(read) ? (
          <RowSwitch
            on={on}
            onLabel={t('АСААЛТТАЙ')}
            offLabel={t('УНТАРСАН')}
            disabled={toggleAutoPlay.busy || !read.confirmed}
            onPress={toggleAutoPlay.run}
          />
        ) : (
          <Text style={TEXT.meta}>…</Text>
        )}
      </ButtonRow>
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.sm },
});
