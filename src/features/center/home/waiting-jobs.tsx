import { StyleSheet, Text, View } from 'react-native';

import { isAnswered, type ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useRowsMoved } from '@/core/use-rows-moved';
import { RowGuard, SectionHeader, Tap } from '@/design-system';
import { CTR_ACCENT, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import type { PickupOrder } from '@/domain/orders/records';
import { EmptyCard } from '@/widgets/frames/empty-card';

import { JobCard } from './job-card';
import { unplannedFirst } from './jobs';

const MOST_CARDS = 3;

interface WaitingJobsProps {
  jobs: readonly PickupOrder[];
  read: ReadStatus;
  today: string;
}

/** The first few orders that the center has yet to collect or settle. */
export function WaitingJobs({ jobs, read, today }: WaitingJobsProps) {
  const t = useT();
  const { go } = useNav();
  const shown = unplannedFirst(jobs).slice(0, MOST_CARDS);

  const moved = useRowsMoved(shown.map(({ orderId }) => orderId));
  const count = jobs.length > 0 || isAnswered(read) ? jobs.length : '…';

  function emptyText() {
    if (read.error) return t('Уншихад алдаа гарлаа. Дахин оролдоно уу.');
    return read.loading ? t('Уншиж байна…') : t('Одоогоор зөвшөөрөгдсөн ачилт алга байна.');
  }

  return (
    <>
      <SectionHeader>{`${t('Хүлээгдэж буй ачилт')} (${count})`}</SectionHeader>
      <View style={styles.section}>
        {jobs.length === 0 ? <EmptyCard compact text={emptyText()} /> : null}
        {shown.map((job) => (
          <RowGuard key={job.orderId} moved={moved}>
            <JobCard job={job} today={today} />
          </RowGuard>
        ))}
        {jobs.length > MOST_CARDS ? (
          <Tap onPress={() => go('/ctr/active')} style={styles.all}>
            <Text style={styles.allLabel}>{`${t('Бүх ачилтыг харах')} (${jobs.length})`}</Text>
          </Tap>
        ) : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10, paddingHorizontal: SP.xl },
  all: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  allLabel: { ...TYPE.strongSm, color: CTR_ACCENT.fg },
});
