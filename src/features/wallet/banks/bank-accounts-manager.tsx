import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { isAnswered } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useFields } from '@/core/use-fields';
import { useRowsMoved } from '@/core/use-rows-moved';
import {
  AddRowButton,
  Card,
  Divider,
  ErrorNote,
  InlineNote,
  Loader,
  RowGuard,
  useToast,
} from '@/design-system';
import { SP, useRoleAccent } from '@/design-system/theme';
import { useBankAccounts } from '@/domain/wallet/bank-accounts';
import { EmptyCard } from '@/widgets/frames/empty-card';

import { EMPTY_DRAFT } from './account-draft';
import { AccountRow } from './account-row';
import { AddAccountForm } from './add-account-form';

/** The account's bank accounts, with the means to add one, remove one and choose the primary. */
export function BankAccountsManager() {
  const t = useT();
  const accent = useRoleAccent();
  const banks = useBankAccounts();
  const [adding, setAdding] = useState(false);
  const draft = useFields(EMPTY_DRAFT);

  return (
    <>
      {banks.error ? <ErrorNote>{t('Данс ачааллахад алдаа гарлаа.')}</ErrorNote> : null}
      {banks.accounts.length > 0 || isAnswered(banks) ? <Accounts {...banks} /> : null}
      {banks.loading || banks.busy ? <Loader color={accent.fg} style={styles.loader} /> : null}
      {banks.busy && !adding ? <InlineNote tone="info">{t('Хадгалж байна…')}</InlineNote> : null}
      {adding ? (
        <AddAccountForm
          draft={draft}
          addAccount={banks.addAccount}
          accent={accent}
          busy={banks.busy}
          onClose={() => setAdding(false)}
        />
      ) : (
        <AddRowButton
          label={t('Банкны данс нэмэх')}
          color={accent.fg}
          onPress={() => setAdding(true)}
        />
      )}
    </>
  );
}

function Accounts({
  accounts,
  busy,
  setPrimary,
  removeAccount,
}: ReturnType<typeof useBankAccounts>) {
  const t = useT();
  const toast = useToast();
  const accent = useRoleAccent();
  const moved = useRowsMoved(accounts.map(({ bankAccountId }) => bankAccountId));

  const makePrimary = (bankAccountId: string) =>
    setPrimary(bankAccountId).then(
      () => toast.success(t('Үндсэн данс тохирлоо')),
      () => toast.error(t('Үндсэн данс тохируулахад алдаа гарлаа')),
    );

  const remove = (bankAccountId: string) =>
    removeAccount(bankAccountId).then(
      () => toast.success(t('Данс устгагдлаа')),
      () => toast.error(t('Данс устгахад алдаа гарлаа')),
    );

  if (accounts.length === 0) {
    return (
      <EmptyCard
        title={t('Банкны данс алга')}
        text={t('Төлбөр хүлээн авахын тулд дор хаяж нэг банкны данс нэмнэ үү.')}
      />
    );
  }

  return (
    <Card style={styles.accounts}>
      {accounts.map((account, index) => (
        <RowGuard key={account.bankAccountId} moved={moved}>
          {index > 0 ? <Divider /> : null}
          <AccountRow
            account={account}
            accent={accent}
            disabled={busy}
            onMakePrimary={() => makePrimary(account.bankAccountId)}
            onRemove={() => remove(account.bankAccountId)}
          />
        </RowGuard>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  loader: { paddingVertical: SP.xxl },
  accounts: { padding: 0 },
});
