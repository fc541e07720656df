import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { dotted } from '@/core/format/join';
import { fmtMntTight } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { href } from '@/core/outside-text';
import { Card, HStack, StatusPill } from '@/design-system';
import { SP } from '@/design-system/theme';
import { placeLine, timeLabel } from '@/domain/school/labels';
import type { CollectionSession } from '@/domain/school/records';
import { schoolStyles } from '@/widgets/school/styles';

interface SessionCardProps {
  session: CollectionSession;
  first: boolean;
}

export const SessionCard = memo(function SessionCard({ session, first }: SessionCardProps) {
  const t = useT();
  const { go } = useNav();
  const { sessionId, childCount, handinCount } = session;

  return (
    <Card
      onPress={() => go(href('/collector/session/[sessionId]', { sessionId }))}
      style={[schoolStyles.row, !first && styles.spaced]}
    >
      <View style={schoolStyles.column}>
        <HStack gap={6}>
          <Text numberOfLines={1} style={[schoolStyles.name, schoolStyles.shrink]}>
            {session.schoolName}
          </Text>
          {session.status === 'open' ? (
            <StatusPill tone="green" dot>
              {t('Нээлттэй')}
            </StatusPill>
          ) : null}
        </HStack>
        <Text numberOfLines={1} style={schoolStyles.detail}>
          {placeLine(session)}
        </Text>
        <Text style={schoolStyles.faint}>
          {dotted(
            timeLabel(session.startedAt),
            `${childCount} ${t('сурагч', childCount)}`,
            `${handinCount} ${t('тушаалт', handinCount)}`,
          )}
        </Text>
      </View>
      <Text style={schoolStyles.amount}>{fmtMntTight(session.totalAmountMnt)}</Text>
    </Card>
  );
});

const styles = StyleSheet.create({
  spaced: { marginTop: SP.sm },
});
