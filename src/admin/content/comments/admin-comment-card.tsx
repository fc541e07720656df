import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ACard, AdminBtn, ButtonRow, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system';
import { SP } from '@/design-system/theme';

import { KIND_LABELS, kindOf, type AnyComment } from './records';

interface AdminCommentCardProps {
  comment: AnyComment;
  onDelete: (comment: AnyComment) => void;
}

export const AdminCommentCard = memo(function AdminCommentCard({
  comment,
  onDelete,
}: AdminCommentCardProps) {
  const t = useT();

  return (
    <ACard pad={14} style={styles.card}>
      <HStack gap={SP.sm}>
        <Text style={[TEXT.heading, styles.author]}>{comment.authorName || t('Нэргүй')}</Text>
        <Text style={TEXT.meta}>{t(KIND_LABELS[kindOf(comment)])}</Text>
      </HStack>
      <Text style={TEXT.body}>{comment.text}</Text>
      <ButtonRow>
        <AdminBtn tone="red" size="sm" onPress={() => onDelete(comment)}>
          {t('Устгах')}
        </AdminBtn>
      </ButtonRow>
    </ACard>
  );
});

const styles = StyleSheet.create({
  card: { gap: 6 },
  author: { flexShrink: 1 },
});
