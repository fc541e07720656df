import { StyleSheet, Text } from 'react-native';

import { ACard, AdminBtn, AdminInput, ModalError, TEXT, type AdminBtnTone } from '@/admin/kit';
import type { Dispute } from '@/admin/shared/dispute-record';
import { useT } from '@/core/language/use-t';
import { IconShieldCheck, NoteBlock } from '@/design-system';
import { SP } from '@/design-system/theme';
import { settings } from '@/settings';

import type { DisputeOutcome } from './calls';
import { isDecided, outcomeLabel } from './decision';
import { Quote } from './quote';
import type { Resolution } from './use-resolution';

const BUTTONS: { outcome: DisputeOutcome; tone: AdminBtnTone; label?: string }[] = [
  { outcome: 'uphold_center', tone: 'ghost', label: 'Уг тушаалтыг зөвшөөрөх' },
  { outcome: 'uphold_producer', tone: 'ghost' },
  { outcome: 'split', tone: 'coral' },
  { outcome: 'void', tone: 'red' },
];

interface ControlsProps {
  resolution: Resolution;
  /** The page's error, repeated here because its own note has scrolled out of sight by now. */
  error: string | null;
}

/** The decision that was made, or the means to make it. */
export function ResolutionCard({ dispute, ...controls }: ControlsProps & { dispute: Dispute }) {
  const t = useT();

  return (
    <ACard pad={14} style={styles.card}>
      <Text style={TEXT.heading}>{t('Шийдвэр')}</Text>
      {isDecided(dispute) ? <Decision dispute={dispute} /> : <Controls {...controls} />}
    </ACard>
  );
}

function Decision({ dispute: { outcome, resolution } }: { dispute: Dispute }) {
  const t = useT();

  return (
    <>
      <NoteBlock tone="green" icon={IconShieldCheck}>
        {`${t('Шийдвэрлэсэн')}: ${t(outcomeLabel(outcome))}.`}
      </NoteBlock>
      {resolution ? <Quote>{resolution}</Quote> : null}
    </>
  );
}

function Controls({ resolution, error }: ControlsProps) {
  const t = useT();
  const { ready, note, setNote, choose } = resolution;

  return (
    <>
      <AdminInput
        multiline
        placeholder={t('Шийдвэрийн тэмдэглэл (заавал)…')}
        value={note}
        onChangeText={setNote}
      />
      <ModalError>{error}</ModalError>
      {BUTTONS.map(({ outcome, tone, label = outcomeLabel(outcome) }) => (
        <AdminBtn key={outcome} tone={tone} disabled={!ready} onPress={() => choose(outcome)}>
          {t(label)}
        </AdminBtn>
      ))}
      <NoteBlock tone="amber" icon={IconShieldCheck}>
        {t(
          `Цуцлахаас бусад шийдвэр цэгт ${settings.paymentProviderHost} нэхэмжлэл үүсгэнэ. Иргэн цэг төлсний дараа л төлбөрөө авна.`,
        )}
      </NoteBlock>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.sm },
});
