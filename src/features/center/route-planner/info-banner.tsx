import { Text } from 'react-native';

import { IconAlertTriangle, IconClock, NoteBlock } from '@/design-system';
import { TOKENS } from '@/design-system/theme';

const ICONS = { green: IconClock, amber: IconAlertTriangle };

/** A note written in its tone's colour: green informs, amber cautions. */
export function InfoBanner({ tone, children }: { tone: keyof typeof ICONS; children: string }) {
  return (
    <NoteBlock tone={tone} icon={ICONS[tone]}>
      <Text style={{ color: TOKENS[tone] }}>{children}</Text>
    </NoteBlock>
  );
}
