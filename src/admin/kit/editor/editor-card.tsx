import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { ErrorNote, FieldLock, IconUpload } from '@/design-system';

import { AdminBtn, SaveBtn } from '../controls/admin-btn';
import { ACard } from '../display/a-card';
import { UploadProgress } from '../display/upload-progress';
import { ButtonRow } from '../lists/list-row';
import { TEXT } from '../text';
import type { Editor } from './use-editor';

interface EditorCardProps<Row, Values extends object> {
  editor: Editor<Row, Values>;
  newTitle: string;
  editTitle?: string;
  progressLabel?: string;
  /** The fields. They are mounted afresh for every opening. */
  children: ReactNode;
}

/** An editor's form while it is open: title, fields, error, upload progress and buttons. */
export function EditorCard<Row, Values extends object>({
  editor: { form, percent, cancel, submit },
  newTitle,
  editTitle = newTitle,
  progressLabel,
  children,
}: EditorCardProps<Row, Values>) {
  const t = useT();
  if (!form) return null;

  const title = form.isNew ? newTitle : editTitle;
  const saving = form.running === 'save';
  const busyLabel = saving ? t('Хадгалж байна…') : t('Хуулж байна…');

  return (
    <ACard key={form.key} role="form" aria-label={title} style={styles.card}>
      <Text accessibilityRole="header" style={TEXT.heading}>
        {title}
      </Text>
      <FieldLock locked={saving} style={styles.fields}>
        {children}
      </FieldLock>
      <ErrorNote>{form.error}</ErrorNote>
      {percent === null ? null : <UploadProgress pct={percent} label={progressLabel} />}
      <ButtonRow>
        <AdminBtn tone="ghost" onPress={cancel}>
          {t('Болих')}
        </AdminBtn>
        <SaveBtn
          leadingIcon={IconUpload}
          busy={form.running !== null}
          busyLabel={busyLabel}
          onPress={submit}
        />
      </ButtonRow>
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14 },
  fields: { gap: 14 },
});
