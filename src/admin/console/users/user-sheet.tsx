import { useIsFocused } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';

import { AdminBtn, CardError, TEXT } from '@/admin/kit';
import { accountName } from '@/admin/shared/account-record';
import { SubscriptionActions } from '@/admin/shared/plans/subscription-actions';
import { SubscriptionSummary } from '@/admin/shared/plans/subscription-summary';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { href } from '@/core/outside-text';
import {
  Dialog,
  ErrorNote,
  HStack,
  IconBell,
  IconCoins,
  IconShieldCheck,
  IconWallet,
} from '@/design-system';
import { SP } from '@/design-system/theme';

import { ArchiveBlock } from './archive-block';
import type { AdminUserRow } from './records';
import { SuspensionButton } from './suspension-button';
import type { UserSheetState } from './use-user-sheet';
import { UserAvatar, UserPills } from './user-badges';
import { UserFacts } from './user-facts';

interface UserSheetProps {
  user: AdminUserRow;
  sheet: UserSheetState;
}

/** One account in full, over the list. */
export function UserSheet({ user, sheet }: UserSheetProps) {
  const t = useT();
  // A modal would also cover the pages that the sheet links to. It returns with the list.
  const focused = useIsFocused();

  return (
    <Dialog
      label={accountName(user)}
      visible={focused}
      maxWidth={460}
      maxHeight="86%"
      margin={SP.lg}
      onClose={sheet.close}
      style={styles.content}
    >
      <HStack gap={SP.md}>
        <UserAvatar user={user} size={46} />
        <View style={styles.who}>
          <Text accessibilityRole="header" style={TEXT.dialogTitle}>
            {user.displayName || '—'}
          </Text>
          <UserPills user={user} />
        </View>
      </HStack>
      <UserFacts user={user} />
      {user.archive ? <ArchiveBlock archive={user.archive} /> : null}
      <PlanBlock sheet={sheet} />
      <ErrorNote>{sheet.error}</ErrorNote>
      <HStack wrap gap={SP.sm}>
        {user.status === 'deleted' ? null : <AccountButtons user={user} sheet={sheet} />}
        {user.archive ? null : (
          <AdminBtn tone="red" size="sm" onPress={() => sheet.actions.remove.open(user)}>
            {t('Устгах')}
          </AdminBtn>
        )}
        <AdminBtn tone="ghost" size="sm" onPress={sheet.close} style={styles.close}>
          {t('Хаах')}
        </AdminBtn>
      </HStack>
    </Dialog>
  );
}

function PlanBlock({ sheet: { plan, planDialog } }: Pick<UserSheetProps, 'sheet'>) {
  const t = useT();
  if (!plan.holder) return null;

  return (
    <View style={styles.plan}>
      <Text style={TEXT.heading}>{t('Багц')}</Text>
      {plan.error ? (
        <CardError />
      ) : (
        <>
          <SubscriptionSummary sub={plan.holder.sub} loading={plan.loading} />
          <SubscriptionActions
            holder={plan.holder}
            loading={plan.loading}
            onOpen={planDialog.open}
          />
        </>
      )}
    </View>
  );
}

function AccountButtons({ user, sheet: { actions } }: UserSheetProps) {
  const t = useT();
  const { go } = useNav();
  const link = (route: string) => () => go(href(route, { uid: user.uid }));
  const ghosts = [
    { label: t('Бичиг баримт'), icon: IconShieldCheck, onPress: link('/admin/kyc/[uid]') },
    { label: t('Мэдэгдэл'), icon: IconBell, onPress: link('/admin/notifications') },
    { label: t('Хэтэвч тохируулах'), icon: IconWallet, onPress: () => actions.wallet.open(user) },
    { label: t('Оноо тохируулах'), icon: IconCoins, onPress: () => actions.points.open(user) },
  ];

  return (
    <>
      <AdminBtn size="sm" onPress={() => actions.edit.open(user)}>
        {t('Засах')}
      </AdminBtn>
      {ghosts.map(({ label, icon, onPress }) => (
        <AdminBtn key={label} tone="ghost" size="sm" leadingIcon={icon} onPress={onPress}>
          {label}
        </AdminBtn>
      ))}
      <SuspensionButton
        user={user}
        onSuspend={actions.suspend.open}
        onRestore={actions.restore.open}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: SP.lg, padding: SP.lg },
  who: { flex: 1, gap: 6 },
  plan: { gap: SP.sm },
  close: { marginLeft: 'auto' },
});
