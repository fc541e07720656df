import { useT } from '@/core/language/use-t';

import { AdminField } from '../controls/fields';
import { TogglePill } from '../controls/toggle-pill';
import { FileField } from '../uploads/file-field';
import type { UploadFile } from '../uploads/upload-file';
import { RowSwitch } from './editor-row';

const FLAG_LABELS = {
  published: { on: 'Нийтэлсэн', off: 'Нуусан' },
  active: { on: 'Идэвхтэй', off: 'Идэвхгүй' },
};

interface FlagProps {
  flag: keyof typeof FLAG_LABELS;
  on: boolean;
  onPress: () => void;
}

function useFlagPill({ flag, ...pill }: FlagProps) {
  const t = useT();
  return { ...pill, onLabel: t(FLAG_LABELS[flag].on), offLabel: t(FLAG_LABELS[flag].off) };
}

/** A row's pill that publishes or activates its record. */
export function FlagSwitch(props: FlagProps) {
  return <RowSwitch {...useFlagPill(props)} />;
}

/** The same flag in the form. */
export function FlagField(props: FlagProps) {
  const t = useT();

  return (
    <AdminField label={t('Төлөв')}>
      <TogglePill {...useFlagPill(props)} />
    </AdminField>
  );
}

interface CoverFieldProps {
  file: UploadFile | null;
  storedUrl: string | undefined;
  onPick: (file: UploadFile) => void;
}

export function CoverField({ storedUrl, ...field }: CoverFieldProps) {
  const t = useT();

  return (
    <FileField
      {...field}
      preview
      kind="image"
      label={t('Нүүр зураг (заавал биш)')}
      hint={storedUrl ? t('Одоогийн зураг хадгалагдсан хэвээр үлдэнэ.') : undefined}
    />
  );
}
