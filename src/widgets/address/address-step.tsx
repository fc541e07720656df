import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUid, useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { logOut } from '@/core/session/session';
import {
  ErrorNote,
  IconShieldCheck,
  LoaderScreen,
  NoteBlock,
  PrimaryButton,
} from '@/design-system';
import { roleAccent } from '@/design-system/theme';
import { setMainAddress } from '@/domain/addresses/calls';
import { CenteredMessage } from '@/widgets/frames/centered-message';
import { OnboardScaffold } from '@/widgets/frames/onboard-scaffold';

import { AddressPicker } from './address-picker';
import { useAddressForm } from './use-address-form';

interface StepProps {
  role: 'org' | 'center';
  step: number;
  total: number;
  /** The route that opens after the address is saved. */
  next: string;
}

type RoleStepProps = Pick<StepProps, 'next'> & Partial<Pick<StepProps, 'step' | 'total'>>;

/** The onboarding step that takes a new organisation's main address. */
export function OrgAddress({ next, step = 4, total = 5 }: RoleStepProps) {
  return <MobileAddress role="org" step={step} total={total} next={next} />;
}

/** The onboarding step that takes a new buying point's main address. */
export function CtrAddress({ next, step = 4, total = 6 }: RoleStepProps) {
  return <MobileAddress role="center" step={step} total={total} next={next} />;
}

/** Lets only an account that still waits for approval through to the form. */
function MobileAddress(props: StepProps) {
  const t = useT();
  const { go } = useNav();
  const focused = useIsFocused();
  const uid = useUid();
  const { profile, loading } = useUserProfile();
  const status = profile?.status ?? 'pending';

  useEffect(() => {
    // Once a later step covers this one, that step decides where the account goes.
    if (!focused || status === 'pending') return;
    go(status === 'active' ? '/pending' : '/', { replace: true });
  }, [focused, status, go]);

  if (loading) return <LoaderScreen color={roleAccent(props.role).fg} />;
  if (uid && status === 'pending') return <AddressStepForm {...props} />;
  return <CenteredMessage>{t('Чиглүүлж байна…')}</CenteredMessage>;
}

function AddressStepForm({ role, step, total, next }: StepProps) {
  const t = useT();
  const { go } = useNav();
  const { profile } = useUserProfile();
  const form = useAddressForm(null, setMainAddress, () => go(next));
  const accent = roleAccent(role);

  return (
    <OnboardScaffold
      step={step}
      total={total}
      accent={accent}
      // Who has yet to give an address has no other way out. The root gate leads anyone else on.
      onBack={() =>
        profile && !profile.profile.address ? void logOut() : go('/', { replace: true })
      }
      title={t('Үндсэн хаяг')}
      subtitle={t('Үндсэн хаягаа бүртгээрэй. Захиалга, очиж авах үйлчилгээ энэ байршилд суурилна.')}
      footer={
        <PrimaryButton
          accent={accent.fg}
          busy={form.busy}
          busyLabel={t('Хадгалж байна…')}
          disabled={!form.complete}
          onPress={form.save}
        >
          {t('Үргэлжлүүлэх')}
        </PrimaryButton>
      }
    >
      <View style={styles.body}>
        <AddressPicker
          value={form.value}
          onChange={form.setValue}
          areaNote={t('Үргэлжлүүлэхийн тулд аймаг/хот, дүүрэг эсвэл сумаа сонгоно уу.')}
        />
        {form.value ? (
          <NoteBlock tone="green" icon={IconShieldCheck}>
            {t('Сонгосон хаяг:')} {form.value.formatted}
          </NoteBlock>
        ) : null}
        <ErrorNote>{form.error}</ErrorNote>
      </View>
    </OnboardScaffold>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12 },
});
