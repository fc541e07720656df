import { StyleSheet } from 'react-native';

import { ACard, ButtonRow, figure, RowSwitch } from '@/admin/kit';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import { isAnswered, type ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { IconVideo, useToast } from '@/design-system';
import { SP } from '@/design-system/theme';

import { IntroCardHead } from './intro-card-head';

export function AutoplayCard({ on, read }: { on: boolean; read: ReadStatus }) {
  const t = useT();
  const toast = useToast();
  const toggleAutoPlay = useAction(
    async () => {
      await adminUpdateSettings({ introAutoPlayEnabled: !on });
      toast.success(on ? t('Авто тоглуулах унтарсан') : t('Авто тоглуулах асаалттай'));
    },
    'Хадгалахад алдаа гарлаа.',
    { onError: toast.error },
  );

  return (
    <ACard style={styles.card}>
      <IntroCardHead
        icon={IconVideo}
        title={t('Видео автоматаар тоглуулах')}
        text={t('Хэрэглэгч хуудсандаа ороход интро видео шууд (товч дэлгэлгүй) тоглоно.')}
      />
      <ButtonRow>
        <RowSwitch
          on={on && isAnswered(read)}
          onLabel={t('АСААЛТТАЙ')}
          offLabel={figure(read, t('УНТАРСАН'))}
          disabled={toggleAutoPlay.busy || !read.confirmed}
          onPress={toggleAutoPlay.run}
        />
      </ButtonRow>
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.sm },
});
