import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { fmtShortDate } from '@/core/format/dates';
import { useUid } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useRowsMoved } from '@/core/use-rows-moved';
import { Divider, IconButton, IconTrash, InlineNote, Loader, RowGuard } from '@/design-system';
import { SP, useRoleAccent } from '@/design-system/theme';
import { MAX_COMMENT_LENGTH, type ReaderComment } from '@/domain/comments/records';
import { deleteNewsComment, postNewsComment } from '@/domain/news/calls';
import { useNewsComments } from '@/domain/news/queries';
import { CommentEntry } from '@/widgets/comments/comment-entry';
import { CommentForm } from '@/widgets/comments/comment-form';
import { ReadFailedNote } from '@/widgets/frames/read-failed-note';

import { Block } from './block';

/** The form for a comment, over the latest ones. */
export function Comments({ articleId }: { articleId: string }) {
  const t = useT();
  const uid = useUid();
  const accent = useRoleAccent();
  const { comments, loading, error } = useNewsComments(articleId);
  const count = comments.length;
  const moved = useRowsMoved(comments.map(({ commentId }) => commentId));

  async function send(text: string) {
    if (!uid) throw new Error('Сэтгэгдэл бичихийн тулд нэвтэрнэ үү.');
    await postNewsComment({ articleId, text });
  }

  return (
    <Block title={count > 0 ? `${count} ${t('сэтгэгдэл', count)}` : t('Сэтгэгдэл')}>
      <CommentForm
        placeholder={t('Сэтгэгдлээ энд бичнэ үү')}
        sendLabel={t('Илгээх')}
        failureText="Илгээхэд алдаа гарлаа."
        maxLength={MAX_COMMENT_LENGTH}
        accent={accent.fg}
        onSend={send}
      />
      {loading ? <Loader /> : null}
      {error ? <ReadFailedNote /> : null}
      {!loading && !error && count === 0 ? (
        <InlineNote tone="info">{t('Хараахан сэтгэгдэл алга. Та эхнийх нь болоорой.')}</InlineNote>
      ) : null}
      {comments.map((comment) => (
        <RowGuard key={comment.commentId} moved={moved} style={styles.row}>
          <CommentRow articleId={articleId} comment={comment} own={comment.userUid === uid} />
        </RowGuard>
      ))}
    </Block>
  );
}

interface CommentRowProps {
  articleId: string;
  comment: ReaderComment;
  own: boolean;
}

const CommentRow = memo(function CommentRow({ articleId, comment, own }: CommentRowProps) {
  const t = useT();
  // A failed delete shows no message: the comment just stays in the list.
  const remove = () =>
    deleteNewsComment({ articleId, commentId: comment.commentId }).catch(() => undefined);

  return (
    <>
      <Divider />
      <CommentEntry
        author={comment.authorName || t('Нэргүй')}
        date={fmtShortDate(comment.createdAt)}
        text={comment.text}
        action={
          own ? (
            <IconButton
              icon={IconTrash}
              label={t('Устгах')}
              size={28}
              iconSize={16}
              onPress={remove}
            />
          ) : null
        }
      />
    </>
  );
});

const styles = StyleSheet.create({
  row: { gap: SP.md },
});
