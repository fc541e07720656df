import type { ReactNode } from 'react';

import { isAnswered } from '@/core/backend/live';
import type { AccountType, UserProfile } from '@/core/identity/account';
import { isEn } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import {
  IconBell,
  IconCreditCard,
  IconFileText,
  IconHeadset,
  IconReceipt,
  IconRecycle,
  IconTruck,
  IconVideo,
} from '@/design-system';
import { KYC_STATUS } from '@/domain/membership/kyc-status';
import { useNotifications } from '@/domain/notifications/queries';
import { useLandingStats } from '@/domain/platform/queries';
import { useBankAccounts } from '@/domain/wallet/bank-accounts';

import { LinkRow } from '../rows';
import { RowsSection } from '../rows-section';

/** The pages about money and membership that this type of account has. */
export function PaymentLinks({ account }: { account: UserProfile }) {
  const t = useT();
  const { go } = useNav();
  const { kycDocsEnabled } = useLandingStats().stats;
  const is = (...types: AccountType[]) => types.some((type) => type === account.type);
  const hasMoney = !is('child', 'collector');
  const kyc = account.kycStatus && KYC_STATUS[account.kycStatus];

  return (
    <RowsSection title={hasMoney ? t('Түүх ба төлбөр') : t('Түүх')}>
      {hasMoney ? <BankAccountsRow /> : null}
      {is('org', 'regular') ? (
        <LinkRow
          icon={IconReceipt}
          label={t('Төлбөрийн түүх')}
          onPress={() => go('/profile/payouts')}
        />
      ) : null}
      {is('org', 'center') && kycDocsEnabled ? (
        <LinkRow
          icon={IconFileText}
          label={t('Бичиг баримт')}
          sub={t('Байгууллагаа баталгаажуулах бичиг')}
          pill={kyc ? { label: t(kyc.label), tone: kyc.tone } : undefined}
          onPress={() => go('/profile/kyc')}
        />
      ) : null}
      {is('org', 'center', 'regular') ? (
        <LinkRow
          icon={IconCreditCard}
          label={t('Багц')}
          sub={t('Үйлчилгээний багц, сунгалт')}
          pill={account.currentSubscriptionId ? { label: t('Багцтай'), tone: 'green' } : undefined}
          onPress={() => go('/profile/subscription')}
        />
      ) : null}
      {is('center') ? (
        <LinkRow icon={IconTruck} label={t('Машинууд')} onPress={() => go('/profile/vehicles')} />
      ) : null}
    </RowsSection>
  );
}

function BankAccountsRow() {
  const t = useT();
  const { go } = useNav();
  const { accounts, ...read } = useBankAccounts();
  const count = accounts.length;
  const known = count > 0 || isAnswered(read);
  const englishNoun = count === 1 ? 'account' : 'accounts';

  return (
    <LinkRow
      icon={IconCreditCard}
      label={t('Банкны данс')}
      badge={known ? `${count} ${isEn(t) ? englishNoun : 'данс'}` : undefined}
      onPress={() => go('/profile/banks')}
    />
  );
}

/** The pages that every account has. The children are its last rows. */
export function AppLinks({ children }: { children: ReactNode }) {
  const t = useT();
  const { go } = useNav();
  const { unreadCount } = useNotifications();

  return (
    <RowsSection title={t('Апп ба тусламж')}>
      <LinkRow
        icon={IconBell}
        label={t('Мэдэгдэл')}
        sub={t('Аппаас ирэх мэдэгдлийн тохиргоо')}
        pill={unreadCount > 0 ? { label: `${unreadCount} ${t('шинэ')}`, tone: 'coral' } : undefined}
        onPress={() => go('/profile/notifications')}
      />
      <LinkRow icon={IconVideo} label={t('Видео')} onPress={() => go('/videos')} />
      <LinkRow icon={IconRecycle} label={t('Бидний тухай')} onPress={() => go('/about')} />
      <LinkRow icon={IconHeadset} label={t('Заавар, тусламж')} onPress={() => go('/help')} />
      {children}
    </RowsSection>
  );
}
