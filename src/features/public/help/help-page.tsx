/*
 * Stacks the sections of the help page under a banner. The sections that need data fetch it
 * themselves, so this page passes them nothing and only fixes their order. The volunteer entry is
 * the one row built here, from the same `ContactRow` as the contact details, with a press that
 * navigates.
 */
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { IconHeart } from '@/design-system';
import { StickerHelp } from '@/design-system/illustrations';
import { TONES } from '@/design-system/theme';
import { PublicPage } from '@/features/public/public-page';
import { CardsSection } from '@/features/public/cards-section';
import { HeroBanner } from '@/widgets/home/hero-banner';

import { ContactRow } from './contact-row';
import { Contacts } from './contacts';
import { Faq } from './faq';
import { QuickStart } from './quick-start';
import { SocialCards } from './social-cards';

/** How to reach the operator, how to start, and the questions that people ask. */
export function HelpPage() {
  const t = useT();
  const { go } = useNav();

  // `Contacts` has to stay above `Faq`, whose text for a search without matches sends the reader
  // to the channels above. `Contacts` may render nothing, and its heading then disappears with it.
  return (
    <PublicPage title={t('Заавар, тусламж')}>
      <HeroBanner
        title={t('Юугаар тусалж болох вэ?')}
        text={t('Бүртгүүлэх, тушаах, төлбөр, маргаан — бүгдийг нэг дороос.')}
        art={<StickerHelp size={88} />}
        minHeight={140}
      />
      <Contacts />
      <CardsSection
        title="Сайн дураар нэгдэх"
        sub="Аян, цэвэрлэгээ, сургалтад хувь нэмрээ оруулъя."
      >
        <ContactRow
          icon={IconHeart}
          accent={TONES.brand}
          label={t('Сайн дурын хөтөлбөр')}
          value={t('Нэр, утсаа бичээд хүсэлт илгээнэ')}
          onPress={() => go('/volunteer')}
        />
      </CardsSection>
      <QuickStart />
      <Faq />
      <SocialCards />
    </PublicPage>
  );
}
