import { StyleSheet } from 'react-native';

import { useAuth } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { roleGroupOf } from '@/core/navigation/role-groups';
import { useNav } from '@/core/navigation/use-nav';
import { isPushSupported } from '@/core/push/push-messages';
import { roleAccent, SP } from '@/design-system/theme';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';

import { NotificationFeed } from './notification-feed';
import { PushToggle } from './push-toggle';

/** The account's inbox, under its choice about push messages. */
export function NotificationsScreen() {
  const t = useT();
  const { back } = useNav();
  const group = roleGroupOf(useAuth().claims.type);

  return (
    <Page title={t('Мэдэгдэл')} onBack={back}>
      <FrameScroll contentStyle={styles.body}>
        {isPushSupported() ? <PushToggle accent={roleAccent(group)} /> : null}
        <NotificationFeed group={group} />
      </FrameScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: SP.lg, padding: SP.lg },
});
