/*
 * Shows the reports that the account has sent, each with its kind, status, opening lines and date.
 * `SentFeedback` reads them from `useMyFeedback` and settles on an error, a loader, an empty text
 * or the card of rows. The rows keep the order in which the query returns them.
 */
import { StyleSheet, Text, View } from 'react-native';

import { mnYearMonthDay } from '@/core/format/dates';
import { useT } from '@/core/language/use-t';
import {
  Card,
  Divider,
  ErrorNote,
  HStack,
  IconCheck,
  Loader,
  StatusPill,
  type PillTone,
} from '@/design-system';
import { SP, TOKENS, TYPE } from '@/design-system/theme';
import { useMyFeedback } from '@/domain/feedback/queries';
import {
  FEEDBACK_KIND_LABEL,
  FEEDBACK_STATUS_LABEL,
  type Feedback,
} from '@/domain/feedback/records';
import { textStyles } from '@/features/public/text-styles';

/**
 * Being a `Record` over the status type, this stops compiling when a status is added to `Feedback`
 * without a tone.
 */
const STATUS_TONE: Record<Feedback['status'], PillTone> = {
  new: 'amber',
  in_progress: 'blue',
  resolved: 'green',
};

/** The account's newest reports, with their status as staff change it. */
export function SentFeedback({ accent }: { accent: string }) {
  const t = useT();
  const { items, loading, error } = useMyFeedback();

  // The error is tested first, so it shows whatever the other two values are. The empty list is
  // tested last, because a list that is still loading must not be reported as empty.
  if (error) return <ErrorNote>{t('Алдаа гарлаа. Дахин оролдоно уу.')}</ErrorNote>;
  if (loading) return <Loader color={accent} />;
  if (items.length === 0)
    return <Text style={textStyles.paragraph}>{t('Одоогоор илгээсэн хүсэлт алга.')}</Text>;

  return (
    <Card style={styles.card}>
      {items.map((report, index) => (
        <View key={report.feedbackId}>
          {index > 0 ? <Divider /> : null}
          <ReportRow report={report} />
        </View>
      ))}
    </Card>
  );
}

/**
 * A report without `createdAt` simply has no date, and the tick beside it appears only once the
 * status is `resolved`.
 */
function ReportRow({ report: { kind, status, message, createdAt } }: { report: Feedback }) {
  const t = useT();

  return (
    <View testID="sent-report" style={styles.row}>
      <HStack gap={SP.sm}>
        <Text numberOfLines={1} style={styles.kind}>
          {t(FEEDBACK_KIND_LABEL[kind])}
        </Text>
        <StatusPill dot tone={STATUS_TONE[status]}>
          {t(FEEDBACK_STATUS_LABEL[status])}
        </StatusPill>
      </HStack>
      <Text numberOfLines={3} style={textStyles.small}>
        {message}
      </Text>
      <HStack gap={SP.xs}>
        {status === 'resolved' ? <IconCheck size={13} color={TOKENS.green} /> : null}
        {createdAt ? <Text style={TYPE.hint}>{mnYearMonthDay(createdAt)}</Text> : null}
      </HStack>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 2 },
  row: { gap: 6, paddingVertical: SP.md },
  kind: { ...TYPE.strongSm, flex: 1 },
});
