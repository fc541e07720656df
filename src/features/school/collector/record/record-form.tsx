import { StyleSheet, Text, View } from 'react-native';

import { isAnswered, type ReadStatus } from '@/core/backend/live';
import { dotted } from '@/core/format/join';
import { fmtMntTight } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import {
  Card,
  ErrorState,
  FieldLock,
  HStack,
  IconButton,
  IconX,
  InlineNote,
  Loader,
  PrimaryButton,
  TextField,
} from '@/design-system';
import { COLLECTOR_ACCENT, font, SP, TOKENS, TYPE } from '@/design-system/theme';
import { useDeviceTree } from '@/domain/devices/queries';
import type { HandinDraft } from '@/domain/school/use-handin-draft';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';
import { EarlierHandin } from '@/widgets/school/earlier-handin';
import { ItemLine } from '@/widgets/school/item-line';
import { schoolStyles } from '@/widgets/school/styles';

import type { Pupil, Recording } from './use-recording';

interface RecordFormProps {
  pupil: Pupil;
  recording: Recording;
  itemsRead: ReadStatus;
  onSubmit: () => void;
  onChangePupil: () => void;
}

export function RecordForm({
  pupil,
  recording,
  itemsRead,
  onSubmit,
  onChangePupil,
}: RecordFormProps) {
  const t = useT();
  const { draft, record } = recording;
  // A scanned request may price some of its own lines, which alone would pay the pupil too little.
  const priced = isAnswered(itemsRead);

  return (
    <>
      <Card style={schoolStyles.stack}>
        <HStack gap={SP.md}>
          <View style={schoolStyles.column}>
            <Text numberOfLines={1} style={schoolStyles.title}>
              {pupil.displayName || t('Нэргүй')}
            </Text>
            <Text numberOfLines={1} style={schoolStyles.detail}>
              {dotted(pupil.childCode, pupil.className)}
            </Text>
          </View>
          <IconButton
            icon={IconX}
            label={t('Өөр сурагч сонгох')}
            background={TOKENS.chipBg}
            onPress={onChangePupil}
          />
        </HStack>
        {draft.isPrepared ? (
          <Text style={styles.prepared}>
            {t('Сурагчийн бэлдсэн жагсаалт бөглөгдлөө. Тоо хэмжээг жигнэж шалгана уу.')}
          </Text>
        ) : null}
        <EarlierHandin handin={draft.earlier} />
      </Card>
      <FieldLock locked={draft.lockedBecause !== undefined} style={styles.fields}>
        <Card flush>
          <DraftLines draft={draft} read={itemsRead} />
        </Card>
        <TextField
          placeholder={t('Тэмдэглэл (заавал биш)')}
          value={draft.note}
          onChangeText={draft.setNote}
        />
      </FieldLock>
      <Card>
        <HStack gap={SP.md} justify="space-between">
          <Text style={schoolStyles.name}>{t('Бэлнээр өгөх дүн')}</Text>
          <Text style={styles.total}>{priced ? fmtMntTight(draft.totalMnt) : '…'}</Text>
        </HStack>
      </Card>
      <InlineNote>{record.error ?? (draft.lockedBecause && t(draft.lockedBecause))}</InlineNote>
      <PrimaryButton
        accent={COLLECTOR_ACCENT.fg}
        busy={record.busy}
        disabled={!priced || draft.isChecking}
        onPress={onSubmit}
      >
        {t('Бүртгэх')}
      </PrimaryButton>
    </>
  );
}

function DraftLines({ draft, read }: { draft: HandinDraft; read: ReadStatus }) {
  const t = useT();
  const tree = useDeviceTree();

  if (read.error) return <ErrorState onRetry={read.retry} />;
  if (read.loading) return <Loader role="collector" style={schoolStyles.cardLoader} />;
  if (draft.rows.length === 0) {
    return <ShellEmptyState text={t('Авах зүйлсийн жагсаалт хоосон байна.')} />;
  }
  return draft.rows.map((row, index) => (
    <ItemLine key={row.item.itemId} {...row} index={index} tree={tree} onChange={draft.setEntry} />
  ));
}

const styles = StyleSheet.create({
  fields: { gap: SP.md },
  prepared: { ...TYPE.mediumXs, color: COLLECTOR_ACCENT.fg, lineHeight: 18 },
  total: font(22, '700', COLLECTOR_ACCENT.fg, { flexShrink: 1, letterSpacing: -0.5 }),
});
