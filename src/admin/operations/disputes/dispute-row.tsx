import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AgeBadge, ListRow, TEXT } from '@/admin/kit';
import { fmtAbs } from '@/admin/kit/format/times';
import { dotted } from '@/core/format/join';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { href } from '@/core/outside-text';
import { HStack, StatusPill } from '@/design-system';
import { SP } from '@/design-system/theme';

import { isDecided } from './decision';
import { disputeNumber, partyName, reasonLabel, SCOPE_LABEL } from './labels';
import type { AgedDispute } from './queue-rules';

export const DisputeRow = memo(function DisputeRow({ dispute, ageHours }: AgedDispute) {
  const t = useT();
  const { go } = useNav();
  const { disputeId, scope, openerName, openerId, centerName, reason, totalMnt = 0 } = dispute;

  return (
    <ListRow onPress={() => go(href('/admin/disputes/[id]', { id: disputeId }))}>
      <HStack gap={SP.sm}>
        <View style={styles.main}>
          <HStack gap={6}>
            <Text style={[TEXT.labelStrong, styles.number]}>{disputeNumber(disputeId)}</Text>
            <StatusPill tone="neutral">{t(SCOPE_LABEL[scope])}</StatusPill>
          </HStack>
          <Text numberOfLines={1} style={TEXT.rowTitle}>
            {partyName(openerName, openerId)}
          </Text>
          <Text numberOfLines={1} style={TEXT.meta}>
            {dotted(centerName || '—', t(reasonLabel(reason)))}
          </Text>
        </View>
        <View style={styles.side}>
          <Text style={TEXT.amount}>{fmtMnt(totalMnt)}</Text>
          <Text style={TEXT.meta}>{fmtAbs(dispute.createdAt)}</Text>
          <View>
            {isDecided(dispute) ? (
              <StatusPill dot tone="green">
                {t('Шийдсэн')}
              </StatusPill>
            ) : (
              <AgeBadge hours={ageHours} />
            )}
          </View>
        </View>
      </HStack>
    </ListRow>
  );
});

const styles = StyleSheet.create({
  main: { flex: 1, gap: SP.xs },
  side: { alignItems: 'flex-end', gap: SP.xs },
  number: { fontVariant: ['tabular-nums'] },
});
