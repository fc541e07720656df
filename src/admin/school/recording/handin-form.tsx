import { Text } from 'react-native';

import { ACard, AdminBtn, EmptyNote, TEXT } from '@/admin/kit';
import { fmtMntTight } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { FieldLock, HStack, InlineNote } from '@/design-system';
import { SP } from '@/design-system/theme';
import { EarlierHandin } from '@/widgets/school/earlier-handin';

import { HeldGate } from '../held-rows';
import { EntryRow } from './entry-row';
import type { StaffRecording } from './use-staff-recording';

interface HandinFormProps {
  recording: StaffRecording;
  onSubmit: () => void;
}

/** What the picked pupil brought, and the cash that it comes to. */
export function HandinForm({ recording: { draft, itemsRead, record }, onSubmit }: HandinFormProps) {
  const t = useT();
  const hasItems = draft.rows.length > 0;

  return (
    <>
      <EarlierHandin handin={draft.earlier} />
      <HeldGate read={itemsRead} held={hasItems}>
        <FieldLock locked={draft.lockedBecause !== undefined}>
          <ACard pad={0}>
            {hasItems ? null : <EmptyNote>{t('Авах зүйлсийн жагсаалт хоосон байна.')}</EmptyNote>}
            {draft.rows.map((row, index) => (
              <EntryRow
                key={row.item.itemId}
                {...row}
                divided={index > 0}
                onChange={draft.setEntry}
              />
            ))}
          </ACard>
        </FieldLock>
      </HeldGate>
      <ACard role="group" aria-label={t('Бэлнээр өгөх дүн')}>
        <HStack wrap gap={SP.md} justify="space-between">
          <Text style={TEXT.heading}>{t('Бэлнээр өгөх дүн')}</Text>
          <Text style={TEXT.figure}>{fmtMntTight(draft.totalMnt)}</Text>
        </HStack>
      </ACard>
      <InlineNote>{draft.lockedBecause ? t(draft.lockedBecause) : null}</InlineNote>
      <AdminBtn tone="coral" disabled={record.busy || draft.isChecking} onPress={onSubmit}>
        {t('Бүртгэх')}
      </AdminBtn>
    </>
  );
}
