import { use } from 'react';
import { StyleSheet } from 'react-native';

import {
  ACard,
  AdminBtn,
  AdminReadOnlyContext,
  ButtonRow,
  DeleteDialog,
  UploadProgress,
  SaveBtn,
} from '@/admin/kit';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { ErrorNote, IconCamera, IconUpload, IconVideo, StatusPill } from '@/design-system';
import type { IntroMediaItem } from '@/domain/platform/records';

import { IntroCardHead } from './intro-card-head';
import { IntroFields } from './intro-fields';
import type { IntroAudience } from './intro-rules';
import { useAudienceEditor } from './use-audience-editor';

interface AudienceEditorProps {
  audience: IntroAudience;
  /** What is stored now. */
  item: IntroMediaItem | undefined;
  read: ReadStatus;
}

export function AudienceEditor({ audience, item, read }: AudienceEditorProps) {
  const t = useT();
  const readOnly = use(AdminReadOnlyContext);
  const editor = useAudienceEditor(audience.key, item, read);
  const { saving, removal, percent, giveUp, canAct } = editor;
  const label = t(audience.label);

  return (
    <ACard role="form" aria-label={label} style={styles.card}>
      <IntroCardHead
        icon={(item?.kind ?? editor.values.kind) === 'image' ? IconCamera : IconVideo}
        title={label}
        text={t(audience.subLabel)}
      >
        <StatusPill tone={item?.url ? 'green' : 'neutral'}>
          {item?.url ? t('Тохируулсан') : t('Хоосон')}
        </StatusPill>
      </IntroCardHead>
      <IntroFields fields={editor} disabled={readOnly || saving.busy} />
      <ErrorNote>{editor.error}</ErrorNote>
      {percent === null ? null : <UploadProgress pct={percent} onGiveUp={giveUp} />}
      <ButtonRow>
        {item?.url ? (
          <AdminBtn tone="red" disabled={!canAct} onPress={() => removal.open(item)}>
            {t('Устгах')}
          </AdminBtn>
        ) : null}
        <SaveBtn
          leadingIcon={IconUpload}
          disabled={!canAct}
          busy={saving.busy}
          onPress={saving.run}
        />
      </ButtonRow>
      <DeleteDialog
        {...removal.modal}
        title={t('Интро устгах уу?')}
        name={label}
        consequence={t('хэрэглэгчийн интро медиаг устгана.')}
      />
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14 },
});
