import { memo } from 'react';
import { Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { NoteBlock } from '@/design-system';

import { sharedIconLines } from './material-rules';
import type { PricedMaterial } from './records';

interface SharedIconWarningProps {
  materials: readonly PricedMaterial[];
}

/** Names the materials that members could not tell apart by their icons. */
export const SharedIconWarning = memo(function SharedIconWarning({
  materials,
}: SharedIconWarningProps) {
  const t = useT();
  const lines = sharedIconLines(materials);
  if (lines.length === 0) return null;

  return (
    <NoteBlock tone="amber">
      <Text>{t('Дараах материалууд ИЖИЛ дүрстэй байна — тус бүрд нь өөр дүрс сонгоно уу:')}</Text>
      <Text>{`\n${lines.join('\n')}`}</Text>
    </NoteBlock>
  );
});
