/*
 * Loads the signed-in user's profile and frames it as a scrolling page with a title and a back
 * action. The page frame is drawn in every state, so the user can go back while the profile is
 * loading or after it has failed.
 */
import { StyleSheet } from 'react-native';

import { useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { ErrorState, LoaderScreen } from '@/design-system';
import { SP } from '@/design-system/theme';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';

import { ProfileBody } from './profile-body';

/** The profile screen of every role. */
export function ProfileView() {
  const t = useT();
  const { back } = useNav();
  const { profile, error, retry } = useUserProfile();

  function body() {
    // The profile is tested before the error, so an error that arrives while a profile is held
    // does not replace the cards.
    if (!profile)
      return error ? <ErrorState onRetry={retry} style={styles.body} /> : <LoaderScreen />;
    return (
      <FrameScroll showsVerticalScrollIndicator={false} contentStyle={styles.body}>
        <ProfileBody account={profile} />
      </FrameScroll>
    );
  }

  return (
    <Page title={t('Профайл')} onBack={back}>
      {body()}
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: SP.lg, padding: SP.lg },
});
