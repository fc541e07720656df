import { StyleSheet, Text } from 'react-native';

import { dial } from '@/core/device/open-url';
import { dottedDateTime } from '@/core/format/dates';
import { useT } from '@/core/language/use-t';
import { Divider, HStack, IconPhone, ModalSheet, Tap } from '@/design-system';
import { RADIUS, SP, TYPE, type Accent } from '@/design-system/theme';
import { counterpartLabel, type HistoryRow } from '@/domain/settlement/history';
import { SectionLabel } from '@/features/settlement/captions';
import { SettlementLine } from '@/features/settlement/settlement-line';

import { DetailRow } from './detail-row';
import { RowAmount, RowStatus } from './row-facts';

interface HistoryDetailProps {
  row: HistoryRow;
  accent: Accent;
  onClose: () => void;
}

/** Everything known about one settlement. */
export function HistoryDetail({ row, accent, onClose }: HistoryDetailProps) {
  const t = useT();
  const { counterpartPhone: phone, settledAt, items } = row;

  return (
    <ModalSheet title={t('Гүйлгээний дэлгэрэнгүй')} maxContentHeight={460} onClose={onClose}>
      <DetailRow label={t('Төлөв')} value={<RowStatus row={row} />} />
      <DetailRow
        label={t('Төрөл')}
        value={row.kind === 'pickup' ? t('Хог ачуулга') : t('Цэг дээр тушаасан')}
      />
      <DetailRow
        label={row.direction === 'given' ? t('Тушаагч') : t('Цэг')}
        value={counterpartLabel(row.counterpartName, t)}
      />
      {phone ? (
        <DetailRow label={t('Утас')} value={<PhoneButton phone={phone} accent={accent} />} />
      ) : null}
      <DetailRow label={t('Бүртгэсэн')} value={dottedDateTime(row.createdAt)} />
      {settledAt ? <DetailRow label={t('Дууссан')} value={dottedDateTime(settledAt)} /> : null}

      <Divider style={styles.rule} />
      <SectionLabel>{t('Юу тушаасан')}</SectionLabel>
      {items.length === 0 ? <Text style={styles.noItems}>{t('Мэдээлэл алга.')}</Text> : null}
      {items.map((item, index) => (
        <SettlementLine
          key={index}
          item={{ ...item, quantity: Math.round(item.quantity * 100) / 100 }}
          nameLines={1}
          style={styles.item}
        />
      ))}

      <Divider style={styles.rule} />
      <HStack justify="space-between">
        <Text style={TYPE.strong}>{t('Нийт')}</Text>
        <RowAmount row={row} size={18} />
      </HStack>
      <Text selectable style={styles.id}>{`${t('Дугаар')}: ${row.id}`}</Text>
    </ModalSheet>
  );
}

function PhoneButton({ phone, accent }: { phone: string; accent: Accent }) {
  return (
    <Tap
      hitSlop={8}
      onPress={() => dial(phone)}
      style={[styles.phone, { backgroundColor: accent.soft }]}
    >
      <IconPhone size={13} color={accent.fg} />
      <Text style={[TYPE.strongXs, { color: accent.fg }]}>{phone}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  rule: { marginVertical: SP.sm },
  noItems: { ...TYPE.caption, paddingVertical: SP.sm },
  item: { paddingVertical: 6 },
  id: { ...TYPE.hintSm, marginTop: SP.sm },
  phone: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 5,
    paddingHorizontal: SP.md,
    borderRadius: RADIUS.pill,
  },
});
