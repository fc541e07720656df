import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

import { AdminScreen } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { ErrorNote, IconCheck, NoteBlock } from '@/design-system';

import { BroadcastForm } from './broadcast-form';
import { SentBroadcastLog } from './sent-broadcast-log';
import { useBroadcast } from './use-broadcast';

/** Sends a one-off notification at once, and lists those sent before. */
export function NotificationsAdmin() {
  const t = useT();
  const broadcast = useBroadcast();
  const { page, success } = broadcast;

  // The page scrolls to its note, which is a screen's height above the button that causes it.
  const scroll = useRef<ScrollView>(null);
  useEffect(() => {
    if (page.showing) scroll.current?.scrollTo({ y: 0, animated: false });
  }, [page.showing]);

  return (
    <AdminScreen
      title={t('Мэдэгдэл')}
      subtitle={t('Хэрэглэгчдэд системийн мэдэгдэл илгээх')}
      scrollRef={scroll}
    >
      <ErrorNote>{page.message}</ErrorNote>
      {success ? (
        <NoteBlock tone="green" icon={IconCheck}>
          {`${success.sent} ${t('хэрэглэгчид мэдэгдэл амжилттай илгээгдлээ.')}`}
        </NoteBlock>
      ) : null}
      <BroadcastForm broadcast={broadcast} />
      <SentBroadcastLog />
    </AdminScreen>
  );
}
