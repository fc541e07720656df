import { StyleSheet, Text, View } from 'react-native';

import { dottedDateTime } from '@/core/format/dates';
import { commaJoined } from '@/core/format/join';
import { fmtMntTight, groupDigits } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { Divider, HStack, ModalSheet, StatusPill } from '@/design-system';
import { font, SP, TOKENS, TYPE } from '@/design-system/theme';
import { qtyLabel } from '@/domain/school/items';
import type { ChildHandin } from '@/domain/school/records';
import { schoolStyles } from '@/widgets/school/styles';

export function HandinDetail({ handin, onClose }: { handin: ChildHandin; onClose: () => void }) {
  const t = useT();
  const { aimagName, districtName, khoroo, note, voidReason, points } = handin;
  const voided = handin.status === 'voided';

  return (
    <ModalSheet title={t('Тушаалтын дэлгэрэнгүй')} maxContentHeight={440} onClose={onClose}>
      <View style={schoolStyles.stack}>
        {voided ? (
          <StatusPill tone="red" style={styles.pill}>
            {t('Хүчингүй')}
          </StatusPill>
        ) : null}
        <Fact label={t('Сургууль')} value={handin.schoolName} />
        <Fact label={t('Хаяг')} value={commaJoined(aimagName, districtName, khoroo)} />
        <Fact label={t('Хэзээ')} value={dottedDateTime(handin.createdAt)} />
        <Fact label={t('Бүртгэсэн')} value={handin.recordedByName} />
        {note ? <Fact label={t('Тэмдэглэл')} value={note} /> : null}
        {voided && voidReason ? (
          <Fact label={t('Хүчингүй болсон шалтгаан')} value={voidReason} />
        ) : null}

        <Divider />
        <Text accessibilityRole="header" style={styles.heading}>
          {t('Юу тушаасан')}
        </Text>
        {handin.lines.map((line, index) => (
          <HStack key={index} gap={SP.md}>
            <View style={schoolStyles.column}>
              <Text numberOfLines={1} style={schoolStyles.name}>
                {line.name}
              </Text>
              <Text style={schoolStyles.detail}>{qtyLabel(line)}</Text>
            </View>
            <Text style={schoolStyles.amount}>{fmtMntTight(line.amountMnt)}</Text>
          </HStack>
        ))}

        <Divider />
        <HStack justify="space-between">
          <Text style={schoolStyles.name}>{t('Авсан мөнгө')}</Text>
          <Text style={styles.total}>{fmtMntTight(handin.totalAmountMnt)}</Text>
        </HStack>
        {points > 0 ? (
          <HStack justify="space-between">
            <Text style={schoolStyles.text}>{t('Цуглуулсан оноо')}</Text>
            <Text style={styles.points}>{`+${groupDigits(points)}`}</Text>
          </HStack>
        ) : null}
      </View>
    </ModalSheet>
  );
}

function Fact({ label, value }: { label: string; value: string }) {
  return (
    <HStack gap={SP.md} align="flex-start">
      <Text style={[schoolStyles.text, styles.label]}>{label}</Text>
      <Text style={styles.value}>{value || '—'}</Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start' },
  label: { width: 104 },
  value: { ...TYPE.medium, flex: 1, lineHeight: 19 },
  heading: { ...TYPE.strongXs, color: TOKENS.inkMuted },
  total: font(19, '700'),
  points: { ...TYPE.boldLg, color: TOKENS.gold },
});
