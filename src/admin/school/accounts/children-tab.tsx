import { StyleSheet } from 'react-native';

import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { useToast } from '@/design-system';
import { SP } from '@/design-system/theme';
import { usePupilSearch } from '@/domain/school/use-pupil-search';
import { Reveal } from '@/widgets/frames/reveal';

import { PupilSearchField } from '../pupil-picker';
import { GuidedCard } from '../section';
import { TabScreen, type TabProps } from '../tab-screen';
import { AccountCard } from './account-card';
import { NewChildCard } from './new-child-card';
import { PasswordResetCard } from './password-reset-card';
import { useNewChild } from './use-new-child';
import { useAccountPasswordReset } from './use-account-password-reset';

/** Finds pupils, sets their passwords, and registers one whom the search did not find. */
export function ChildrenTab({ tabs }: TabProps) {
  const t = useT();
  const toast = useToast();
  const finder = usePupilSearch({ onError: toast.error });
  const newChild = useNewChild();
  const reset = useAccountPasswordReset();

  return (
    <TabScreen tabs={tabs}>
      <GuidedCard
        title={t('Сурагч хайх')}
        text={t(
          'Хувийн код, нэвтрэх нэр, и-мэйл эсвэл нэрээр хайна. Нэвтрэх нэрээр бүртгүүлсэн сурагч нууц үгээ мартвал эндээс шинийг тавина.',
        )}
      >
        <PupilSearchField
          finder={finder}
          label={t('Хайх')}
          placeholder={t('Код эсвэл нэр')}
          buttonLabel={t('Хайх')}
        />
      </GuidedCard>
      {finder.foundNobody ? <GuidedCard text={t('Ийм сурагч олдсонгүй.')} /> : null}
      <NewChildCard form={newChild} />
      {finder.results.length > 0 ? (
        <Reveal on={finder.results} style={styles.results}>
          {finder.results.map((pupil) => (
            <AccountCard
              key={pupil.uid}
              account={pupil}
              detail={dotted(pupil.childCode, pupil.username, pupil.school, pupil.className)}
              age={pupil.age}
              onPassword={reset.open}
            />
          ))}
        </Reveal>
      ) : null}
      <PasswordResetCard reset={reset} />
    </TabScreen>
  );
}

const styles = StyleSheet.create({
  results: { gap: SP.lg },
});
