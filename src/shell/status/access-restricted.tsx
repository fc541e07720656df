import { openUrlQuietly } from '@/core/device/open-url';
import { useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { logOut } from '@/core/session/session';
import { IconClock, IconUser } from '@/design-system/icons';
import { settings } from '@/settings';

import { StatusPage } from './status-page';

/** For a member of the web site, and for a household turned away while households may not sign in. */
export function AccessRestricted() {
  const t = useT();
  const { go } = useNav();
  const { profile } = useUserProfile();

  return profile?.type === 'member' ? (
    <StatusPage
      icon={IconUser}
      title={t('Гишүүний хэсэг вэб дээр байна')}
      body={t(
        'Таны гишүүнчлэлийн самбар — хичээл, мэдээ, хүсэлт — вэб хуудсан дээр байрладаг. Аппликейшн нь дахивар тушаах, хог ачуулах үйлчилгээнд зориулагдсан тул танд хэрэгтэй зүйл энд байхгүй.',
      )}
      address={settings.memberPageUrl}
      action={t('Самбар руу очих')}
      onAction={() => openUrlQuietly(settings.memberPageUrl)}
      onLogOut={() => void logOut()}
    />
  ) : (
    <StatusPage
      icon={IconClock}
      title={t('Түр хугацаагаар хаалттай')}
      body={t(
        'Систем түр хугацаагаар иргэдийн нэвтрэх эрхийг хязгаарласан байна. Түр хүлээгээд дахин оролдоно уу.',
      )}
      action={t('Буцах')}
      onAction={() => go('/signup', { replace: true })}
    />
  );
}
