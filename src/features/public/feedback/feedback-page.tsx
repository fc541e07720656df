/*
 * Puts the feedback form above the list of reports already sent. The two get nothing from each
 * other here, only the same accent, so the list learns of a new report through its own query and
 * not through this page.
 */
import { Text } from 'react-native';

import { useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { roleAccent } from '@/design-system/theme';
import { PublicPage } from '@/features/public/public-page';
import { CardsSection } from '@/features/public/cards-section';
import { textStyles } from '@/features/public/text-styles';

import { FeedbackForm } from './feedback-form';
import { SentFeedback } from './sent-feedback';

/** Where an account reports a problem or makes a suggestion, and follows what it has sent. */
export function FeedbackPage() {
  const t = useT();
  // The profile can be missing, and `roleAccent` then gets undefined for the role.
  const accent = roleAccent(useUserProfile().profile?.type).fg;

  return (
    <PublicPage title={t('Санал хүсэлт')} backTo="/profile">
      <Text style={textStyles.paragraph}>
        {t(
          'Ажиллахгүй байгаа зүйл, алдаа, санал байвал бичиж илгээнэ үү. Таны нэр, утсыг бид бүртгэлээс тань авна — дахин бичих шаардлагагүй.',
        )}
      </Text>
      <FeedbackForm accent={accent} />
      <CardsSection title="Миний илгээсэн">
        <SentFeedback accent={accent} />
      </CardsSection>
    </PublicPage>
  );
}
