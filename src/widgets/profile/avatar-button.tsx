import { StyleSheet } from 'react-native';

import { pickImage } from '@/core/device/pick-image';
import { initialsOf } from '@/core/format/initials';
import type { UserProfile } from '@/core/identity/account';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import {
  Avatar,
  IconBadge,
  IconCamera,
  Loader,
  Tap,
  useToast,
  type AvatarTone,
} from '@/design-system';
import { RADIUS, TOKENS, type Accent } from '@/design-system/theme';
import { changeAvatar } from '@/domain/account/change-avatar';

const CHANGE_FAILED = 'Зураг солиход алдаа гарлаа. Дахин оролдоно уу.';

interface AvatarButtonProps {
  account: UserProfile;
  tone: AvatarTone;
  accent: Accent;
  /** The photo was changed too recently to be changed again. */
  locked?: boolean;
  /** Stands for an account without a name. */
  namelessInitial?: string;
}

/** The account's photo; a press replaces it with one from the library. */
export function AvatarButton({
  account,
  tone,
  accent,
  locked,
  namelessInitial,
}: AvatarButtonProps) {
  const t = useT();
  const toast = useToast();

  // A slow photo need not keep the user here, and a page opened meanwhile takes no other.
  const upload = useAction(changeAvatar, CHANGE_FAILED, {
    subject: 'photo',
    onDone: () => toast.success(t('Зураг шинэчлэгдлээ')),
    onError: toast.error,
  });

  async function onAvatarPick() {
    const picture = await pickImage();
    if (picture) void upload.run(picture);
  }

  const pick = useAction(onAvatarPick, CHANGE_FAILED, { onError: toast.error });
  const disabled = locked || upload.busy;

  return (
    <Tap aria-label={t('Профайл зураг солих')} disabled={disabled} onPress={() => pick.run()}>
      <Avatar
        size={64}
        tone={tone}
        src={account.photoURL}
        initials={initialsOf(account.displayName, namelessInitial)}
      />
      {upload.busy ? <Loader color={TOKENS.onBrand} style={styles.veil} /> : null}
      {disabled ? null : (
        <IconBadge
          icon={IconCamera}
          size={24}
          color={TOKENS.onBrand}
          background={accent.fg}
          style={styles.badge}
        />
      )}
    </Tap>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    borderRadius: RADIUS.pill,
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
  badge: { position: 'absolute', right: -2, bottom: -2, borderWidth: 2, borderColor: TOKENS.card },
});
