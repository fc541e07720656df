import type { ReactNode } from 'react';

import { useT } from '@/core/language/use-t';
import { ErrorNote, IconPlus } from '@/design-system';

import { AdminListScreen, type AdminListScreenProps } from '../frame/admin-list-screen';
import { AppBarAction } from '../frame/app-bar-action';
import { readMessage } from '../lists/read-state';
import type { Editor } from './use-editor';

interface EditorScreenProps<Row, Values extends object> extends Omit<
  AdminListScreenProps<Row>,
  'read' | 'keyOf' | 'actions' | 'errorText'
> {
  editor: Editor<Row, Values>;
  /** In place of `empty`, when there are records but the search leaves none. */
  noMatch?: ReactNode;
}

/** The page of an editor: "+" in the app bar, the page's error, the form as `header`, the list. */
export function EditorScreen<Row, Values extends object>({
  editor: { list, idOf, page, form, toggleNew },
  header,
  empty,
  noMatch = empty,
  ...screen
}: EditorScreenProps<Row, Values>) {
  const t = useT();

  return (
    <AdminListScreen
      {...screen}
      read={list}
      keyOf={idOf}
      actions={<AppBarAction gated icon={IconPlus} label={t('Нэмэх')} onPress={toggleNew} />}
      scrollTopKey={form?.key}
      empty={list.rows.length > 0 ? noMatch : empty}
      errorText={t('Ачаалахад алдаа гарлаа')}
      header={
        <>
          <ErrorNote>{readMessage(list, t) ?? page.message}</ErrorNote>
          {header}
        </>
      }
    />
  );
}
