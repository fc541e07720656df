import { useCallback, useState } from 'react';

import {
  AdminListScreen,
  figure,
  OptionChips,
  readMessage,
  useMatches,
  useSearch,
  useStaffAction,
  type ChipOption,
} from '@/admin/kit';
import { NO_CONNECTION } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';
import { ErrorNote } from '@/design-system';
import { TONES } from '@/design-system/theme';
import { deleteCourseComment } from '@/domain/courses/calls';
import { deleteNewsComment } from '@/domain/news/calls';

import { AdminCommentCard } from './admin-comment-card';
import { useAllComments } from './queries';
import { KIND_LABELS, kindOf, parentIdOf, type AnyComment, type CommentKind } from './records';

type Filter = CommentKind | 'all';

const FILTERS: ChipOption<Filter>[] = [
  { value: 'all', label: 'Бүгд' },
  { value: 'news', label: KIND_LABELS.news },
  { value: 'course', label: KIND_LABELS.course },
];

const pathOf = ({ documentPath }: AnyComment) => documentPath;

const ofKind = (comments: readonly AnyComment[], filter: Filter) =>
  comments.filter((comment) => filter === 'all' || kindOf(comment) === filter);

function deleteComment(comment: AnyComment) {
  const { commentId } = comment;
  return kindOf(comment) === 'news'
    ? deleteNewsComment({ articleId: parentIdOf(comment), commentId })
    : deleteCourseComment({ courseId: parentIdOf(comment), commentId });
}

/** What readers wrote under articles and courses. Deleting asks for no confirmation. */
export function CommentsAdmin() {
  const t = useT();
  const list = useAllComments();
  const [filter, setFilter] = useState<Filter>('all');
  const search = useSearch(t('Агуулга, нэрээр хайх…'));
  const textsOf = useCallback(
    ({ authorName, text }: AnyComment) => [`${authorName || t('Нэргүй')} ${text}`],
    [t],
  );
  const matches = useMatches(list.rows, search, textsOf);

  const removal = useStaffAction(deleteComment, {
    check: () => (list.confirmed ? null : NO_CONNECTION),
    failed: 'Устгахад алдаа гарлаа.',
  });

  return (
    <AdminListScreen
      separate
      title={t('Сэтгэгдэл')}
      subtitle={t('Мэдээ, сургалтад бичигдсэн сэтгэгдлийг хянах')}
      search={search}
      header={
        <>
          <ErrorNote>{readMessage(list, t)}</ErrorNote>
          <OptionChips
            scroll
            options={FILTERS}
            accent={TONES.green}
            value={filter}
            onChange={setFilter}
            countOf={(kind) => figure(list, ofKind(list.rows, kind).length)}
          />
        </>
      }
      read={list}
      rows={ofKind(matches, filter)}
      keyOf={pathOf}
      renderRow={(comment) => <AdminCommentCard comment={comment} onDelete={removal.run} />}
      errorText={t('Ачаалахад алдаа гарлаа')}
      empty={
        list.rows.length > 0
          ? t('Энэ шүүлтэд тохирох сэтгэгдэл алга.')
          : t('Одоогоор сэтгэгдэл алга.')
      }
    />
  );
}
