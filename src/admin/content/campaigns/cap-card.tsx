import { StyleSheet, Text } from 'react-native';

import { ACard, AdminInput, ReadGate, TEXT, SaveBtn } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { HStack, IconClock } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

import { capStatus } from './campaign-texts';
import type { Campaign } from './records';
import { useDailyCap } from './use-daily-cap';

/** `campaigns` is null until their read has loaded. */
export function CapCard({ campaigns }: { campaigns: readonly Campaign[] | null }) {
  const t = useT();
  const { read, saved, input, unsaved, saving, save } = useDailyCap();
  const title = t('Өдөрт хамгийн ихдээ');

  return (
    <ACard role="group" aria-label={title} style={styles.card}>
      <HStack gap={SP.sm}>
        <IconClock size={16} color={TOKENS.inkMuted} />
        <Text accessibilityRole="header" style={TEXT.heading}>
          {title}
        </Text>
      </HStack>
      <Text style={TEXT.prose}>
        {t(
          'Бүх автомат мэдэгдлийн өдрийн дээд хязгаар. 0 бол огт илгээхгүй, дээд тал нь 6. Илгээх цагийг мэдэгдэл бүр дээрээ тохируулна.',
        )}
      </Text>
      <ReadGate read={read}>
        <HStack wrap gap={SP.sm}>
          <AdminInput label={title} inputMode="numeric" style={styles.input} {...input} />
          <Text style={TEXT.label}>{t('мэдэгдэл / өдөр')}</Text>
          <SaveBtn tone="ink" busy={saving} disabled={!read.confirmed} onPress={save} />
          {unsaved ? <Text style={TEXT.error}>{t('Хадгалаагүй')}</Text> : null}
        </HStack>
        <Text style={TEXT.meta}>{capStatus(saved, campaigns, t)}</Text>
      </ReadGate>
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  input: { width: 56, textAlign: 'center' },
});
