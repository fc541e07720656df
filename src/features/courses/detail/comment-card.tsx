import { memo } from 'react';

import { failureMessage } from '@/core/backend/failure';
import { mnYearMonthDay } from '@/core/format/dates';
import { useT } from '@/core/language/use-t';
import { Card, IconBadge, IconUser, TextLink, useToast } from '@/design-system';
import { TOKENS } from '@/design-system/theme';
import type { ReaderComment } from '@/domain/comments/records';
import { deleteCourseComment } from '@/domain/courses/calls';
import { CommentEntry } from '@/widgets/comments/comment-entry';

interface CommentCardProps {
  courseId: string;
  comment: ReaderComment;
  deletable: boolean;
}

export const CommentCard = memo(function CommentCard({
  courseId,
  comment: { commentId, authorName, createdAt, text },
  deletable,
}: CommentCardProps) {
  const t = useT();
  const toast = useToast();

  const remove = () =>
    deleteCourseComment({ courseId, commentId }).catch((failure) =>
      toast.error(t(failureMessage(failure, 'Устгахад алдаа гарлаа.'))),
    );

  return (
    <Card>
      <CommentEntry
        avatar={<IconBadge icon={IconUser} size={32} />}
        author={authorName}
        date={createdAt ? mnYearMonthDay(createdAt) : undefined}
        text={text}
        action={
          deletable ? (
            <TextLink label={t('Устгах')} size={12.5} color={TOKENS.red} onPress={remove} />
          ) : null
        }
      />
    </Card>
  );
});
