import { AdminScreen, ReadGate, readMessage } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { ErrorNote } from '@/design-system';
import { useLandingStats } from '@/domain/platform/queries';

import { AudienceEditor } from './audience-editor';
import { AutoplayCard } from './autoplay-card';
import { INTRO_AUDIENCES } from './intro-rules';

/** The video or picture that introduces the app on each kind of account's home. */
export function IntroAdmin() {
  const t = useT();
  const { stats, ...read } = useLandingStats();

  return (
    <AdminScreen
      title={t('Интро видео')}
      subtitle={t('Хэрэглэгчийн төрөл бүрд харагдах танилцуулга видео/зураг')}
    >
      <ErrorNote>{readMessage(read, t)}</ErrorNote>
      <AutoplayCard on={stats.introAutoPlayEnabled} read={read} />
      <ReadGate read={read} errorText={t('Ачаалахад алдаа гарлаа')}>
        {INTRO_AUDIENCES.map((audience) => (
          <AudienceEditor
            key={audience.key}
            audience={audience}
            item={stats.introMedia[audience.key]}
            read={read}
          />
        ))}
      </ReadGate>
    </AdminScreen>
  );
}
