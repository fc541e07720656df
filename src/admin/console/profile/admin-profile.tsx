import { StyleSheet, Text } from 'react-native';

import { ACard, AdminScreen, readFailure, TEXT } from '@/admin/kit';
import type { UserProfile } from '@/core/identity/account';
import { useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { ErrorNote, HStack, LoaderScreen } from '@/design-system';
import { SP, TOKENS, TONES } from '@/design-system/theme';
import { LanguageChips } from '@/widgets/profile/language-chips';

import { DetailsCard } from './details-card';
import { IdentityCard } from './identity-card';
import { PasswordCard } from './password-card';

/** A staff member's own account. Signing out is in the menu. */
export function AdminProfile() {
  const t = useT();
  const { profile, ...read } = useUserProfile();
  const failure = readFailure(read, t);
  const placeholder = failure ? (
    <ErrorNote>{failure}</ErrorNote>
  ) : (
    <LoaderScreen color={TOKENS.coral} />
  );

  return (
    <AdminScreen title={t('Профайл')} subtitle={t('Бүртгэл ба аюулгүй байдал')}>
      {profile ? <AdminProfileBody account={profile} /> : placeholder}
    </AdminScreen>
  );
}

function AdminProfileBody({ account }: { account: UserProfile }) {
  const t = useT();

  return (
    <>
      <IdentityCard account={account} />
      <DetailsCard account={account} />
      <PasswordCard email={account.email} />
      <ACard>
        <HStack gap={SP.sm}>
          <Text style={[TEXT.heading, styles.label]}>{t('Хэл')}</Text>
          <LanguageChips account={account} accent={TONES.coral} />
        </HStack>
      </ACard>
    </>
  );
}

const styles = StyleSheet.create({
  label: { flex: 1 },
});
