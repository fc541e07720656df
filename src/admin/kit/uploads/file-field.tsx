import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { IconCamera, IconVideo, Picture } from '@/design-system';
import { RADIUS } from '@/design-system/theme';

import { AdminField } from '../controls/fields';
import { TEXT } from '../text';
import { PickButton } from './pick-button';
import { pickFile } from './pick-files';
import type { MediaKind, UploadFile } from './upload-file';

const KINDS = {
  image: { icon: IconCamera, choose: 'Зураг сонгох', change: 'Зураг солих' },
  video: { icon: IconVideo, choose: 'Видео сонгох', change: 'Видео солих' },
};

interface FileFieldProps {
  label: string;
  kind: MediaKind;
  file: UploadFile | null;
  onPick: (file: UploadFile) => void;
  /** The button's text, where "choose" or "change" and the kind would not do. */
  button?: string;
  /** Shows the picked image itself instead of its name. */
  preview?: boolean;
  /** Shown while no file is picked. */
  hint?: string;
  disabled?: boolean;
}

/** A form row that picks one file and holds it until the form is saved. */
export function FileField({
  label,
  kind,
  file,
  onPick,
  button,
  preview,
  hint,
  disabled,
}: FileFieldProps) {
  const t = useT();
  const { icon, choose, change } = KINDS[kind];

  return (
    <AdminField label={label} hint={file ? undefined : hint}>
      <PickButton
        leadingIcon={icon}
        disabled={disabled}
        pick={() => pickFile(kind)}
        onPick={onPick}
      >
        {button ?? t(file ? change : choose)}
      </PickButton>
      {file && preview ? <Picture uri={file.uri} label={file.name} style={styles.preview} /> : null}
      {file && !preview ? (
        <Text numberOfLines={1} style={TEXT.meta}>
          {file.name}
        </Text>
      ) : null}
    </AdminField>
  );
}

const styles = StyleSheet.create({
  preview: { width: 88, height: 88, borderRadius: RADIUS.sm },
});
