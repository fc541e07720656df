import { AdminScreen, ReadGate } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { GlobeIllustration } from '@/design-system/illustrations';
import { useLandingStats } from '@/domain/platform/queries';

import { BannerModePicker } from './banner-mode-picker';
import { ImageSlot } from './image-slot';
import { ABOUT_SLOT, BANNER_SLOT } from './slots';

/** The home banner with its mode, and the photo of the about page. */
export function BannerAdmin() {
  const t = useT();
  const { stats, ...read } = useLandingStats();
  const { confirmed } = read;

  return (
    <AdminScreen title={t('Зураг')} subtitle={t('Аппад харагдах зургууд')}>
      <ReadGate read={read}>
        <ImageSlot
          slot={BANNER_SLOT}
          savedUrl={stats.bannerImageUrl}
          read={read}
          emptyPreview={<GlobeIllustration size={104} />}
        />
        <BannerModePicker
          mode={stats.bannerImageMode}
          hasPicture={Boolean(stats.bannerImageUrl)}
          confirmed={confirmed}
        />
        <ImageSlot slot={ABOUT_SLOT} savedUrl={stats.aboutImageUrl} read={read} />
      </ReadGate>
    </AdminScreen>
  );
}
