import { useState } from 'react';
import { Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useFields } from '@/core/use-fields';
import {
  InlineNote,
  ModalSheet,
  PrimaryButton,
  SecondaryButton,
  useNoAnswerExit,
} from '@/design-system';
import { COLLECTOR_ACCENT } from '@/design-system/theme';
import { staffCreateChild, type ChildCredentials } from '@/domain/school/calls';
import type { CollectionSession } from '@/domain/school/records';
import { checkRegistration, EMPTY_REGISTRATION } from '@/domain/school/registration';
import { CredRow } from '@/widgets/school/cred-row';
import { schoolStyles } from '@/widgets/school/styles';

import { RegistrationFields } from './registration-fields';
import type { Pupil } from './use-recording';

const OBJECTIONS = { name: 'Сурагчийн нэрийг оруулна уу.', age: 'Насыг 5-19 хооронд бичнэ үү.' };

interface ChildQuickRegisterProps {
  session: CollectionSession;
  onClose: () => void;
  /** The pupil may have an account by now. */
  onNoAnswer: () => void;
  onDone: (pupil: Pupil) => void;
}

/** Makes an account for a pupil on the spot, and shows its password this once. */
export function ChildQuickRegister(props: ChildQuickRegisterProps) {
  const { session, onClose, onNoAnswer, onDone } = props;
  const t = useT();
  const { values, bind } = useFields(EMPTY_REGISTRATION);
  const [created, setCreated] = useState<{ pupil: Pupil; credentials: ChildCredentials }>();

  const { run, busy, error } = useAction(
    async () => {
      const { fault, pupil } = checkRegistration(values);
      if (fault) throw new Error(OBJECTIONS[fault]);
      const credentials = await staffCreateChild({ ...pupil, sessionId: session.sessionId });
      const { uid, childCode } = credentials;
      setCreated({ pupil: { ...pupil, uid, childCode }, credentials });
    },
    'Бүртгэхэд алдаа гарлаа.',
    { hold: true, onError: useNoAnswerExit(onNoAnswer) },
  );

  if (created) {
    const finish = () => onDone(created.pupil);
    return (
      <ModalSheet title={t('Бүртгэл үүслээ')} onClose={finish}>
        <Credentials credentials={created.credentials} onDone={finish} />
      </ModalSheet>
    );
  }

  return (
    <ModalSheet title={t('Шинэ сурагч бүртгэх')} onClose={onClose}>
      <View style={schoolStyles.stack}>
        <Text style={schoolStyles.text}>
          {t(
            'Бүртгэлгүй сурагчийг эндээс шууд бүртгэнэ. Нэвтрэх нэр, нууц үгийг систем өөрөө үүсгэнэ.',
          )}
        </Text>
        {session.schoolName ? (
          <Text style={schoolStyles.name}>{`${t('Сургууль')}: ${session.schoolName}`}</Text>
        ) : null}
        <RegistrationFields bind={bind} />
        <InlineNote>{error}</InlineNote>
        <PrimaryButton
          accent={COLLECTOR_ACCENT.fg}
          busy={busy}
          busyLabel={t('Бүртгэж байна…')}
          onPress={run}
        >
          {t('Бүртгэх')}
        </PrimaryButton>
        <SecondaryButton onPress={onClose}>{t('Болих')}</SecondaryButton>
      </View>
    </ModalSheet>
  );
}

function Credentials({
  credentials,
  onDone,
}: {
  credentials: ChildCredentials;
  onDone: () => void;
}) {
  const t = useT();
  return (
    <View style={schoolStyles.stack}>
      <Text style={schoolStyles.text}>
        {t(
          'Доорхийг сурагчид бичиж өгнө үү. Нууц үг дахин харагдахгүй — мартвал админ шинээр тавьж өгнө.',
        )}
      </Text>
      <CredRow big label={t('Хувийн код')} value={credentials.childCode} />
      <CredRow label={t('Нэвтрэх нэр')} value={credentials.username} />
      <CredRow label={t('Нууц үг')} value={credentials.password} />
      <PrimaryButton accent={COLLECTOR_ACCENT.fg} onPress={onDone}>
        {t('Тушаалт бүртгэх')}
      </PrimaryButton>
    </View>
  );
}
