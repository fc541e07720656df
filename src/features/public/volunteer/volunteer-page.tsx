import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { IconCheck, NoteBlock } from '@/design-system';
import { MAX_W } from '@/design-system/theme';
import { PublicPage } from '@/features/public/public-page';
import { textStyles } from '@/features/public/text-styles';

import { ThankYouCard } from './thank-you-card';
import type { Applied } from './use-volunteer-form';
import { VolunteerForm } from './volunteer-form';

/** Where anybody, signed in or not, offers to help. */
export function VolunteerPage() {
  const t = useT();
  const [applied, setApplied] = useState<Applied>();

  return (
    <PublicPage title={t('Сайн дураар нэгдэх')} backTo="/help" contentStyle={styles.column}>
      {applied ? (
        <ThankYouCard {...applied} onApplyAgain={() => setApplied(undefined)} />
      ) : (
        <>
          <Text style={textStyles.paragraph}>
            {t(
              'Аян, цэвэрлэгээ, сургалтад сайн дураар нэгдэх хүсэлтээ илгээнэ үү. Бид тантай утсаар холбогдоно.',
            )}
          </Text>
          <VolunteerForm onApplied={setApplied} />
          <NoteBlock tone="green" icon={IconCheck}>
            {t('Бичиг баримт, төлбөр шаардахгүй. Нэр, утас хоёр хангалттай.')}
          </NoteBlock>
        </>
      )}
    </PublicPage>
  );
}

const styles = StyleSheet.create({
  column: { maxWidth: MAX_W.sheet },
});
