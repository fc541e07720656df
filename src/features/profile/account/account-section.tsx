import { useState } from 'react';
import { Text } from 'react-native';

import { copyText } from '@/core/device/clipboard';
import type { UserProfile } from '@/core/identity/account';
import { useAuth } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import {
  IconAlertTriangle,
  IconLock,
  IconMessageCircle,
  IconUser,
  useToast,
} from '@/design-system';
import { TYPE, type Accent } from '@/design-system/theme';
import { hasPassword } from '@/domain/credentials/change-password';
import { TRY_AGAIN } from '@/domain/credentials/identity-messages';

import { LinkRow, Row } from '../rows';
import { RowsSection } from '../rows-section';
import { DeleteAccountDialog } from './delete-account-dialog';
import { PasswordModal } from './password-modal';
import { QuickSignInRow } from './quick-sign-in-row';
import { useQuickSignIn } from './use-quick-sign-in';

/** The account's own controls: password, quick sign-in, support number, feedback and deletion. */
export function AccountSection({ account, accent }: { account: UserProfile; accent: Accent }) {
  const t = useT();
  const toast = useToast();
  const { go } = useNav();
  const usesPassword = hasPassword(useAuth().user);
  const quick = useQuickSignIn(account);
  const [changingPassword, setChangingPassword] = useState(false);
  const [deleting, setDeleting] = useState(false);

  const copyId = () =>
    copyText(account.uid).then(
      () => toast.success(t('Хуулагдлаа')),
      () => toast.error(t(TRY_AGAIN)),
    );

  function passwordChanged(newPassword: string) {
    toast.success(t('Нууц үг шинэчлэгдлээ'));
    void quick.renew(newPassword);
  }

  return (
    <>
      <RowsSection title={t('Бүртгэл ба нэвтрэлт')}>
        {usesPassword ? (
          <LinkRow
            icon={IconLock}
            label={t('Нууц үг солих')}
            sub={t('Шинэ нууц үг тавих')}
            onPress={() => setChangingPassword(true)}
          />
        ) : null}
        {usesPassword && quick.available ? <QuickSignInRow quick={quick} accent={accent} /> : null}
        <Row
          icon={IconUser}
          label={t('Дэмжлэгийн дугаар')}
          sub={t('Бидэнд хандахад хэрэгтэй')}
          onPress={copyId}
        >
          <Text style={[TYPE.strongXs, { color: accent.fg }]}>{t('Хуулах')}</Text>
        </Row>
        <LinkRow
          icon={IconMessageCircle}
          label={t('Санал хүсэлт')}
          sub={t('Алдаа мэдээлэх, санал явуулах')}
          onPress={() => go('/profile/feedback')}
        />
        <LinkRow
          danger
          icon={IconAlertTriangle}
          label={t('Бүртгэл устгах')}
          sub={t('Бүртгэл, түүх, оноо бүрмөсөн устана.')}
          onPress={() => setDeleting(true)}
        />
      </RowsSection>

      {changingPassword ? (
        <PasswordModal
          email={account.email}
          accent={accent.fg}
          onClose={() => setChangingPassword(false)}
          onDone={passwordChanged}
        />
      ) : null}
      {deleting ? (
        <DeleteAccountDialog uid={account.uid} onClose={() => setDeleting(false)} />
      ) : null}
    </>
  );
}
