import { StyleSheet, Text, View } from 'react-native';

import { useAuth, useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { logOut } from '@/core/session/session';
import {
  ErrorNote,
  HStack,
  IconAlertTriangle,
  IconBadge,
  IconHourglass,
  IconLogOut,
  NoteBlock,
  PrimaryButton,
  Tap,
  TextLink,
} from '@/design-system';
import { roleAccent, SP, TOKENS, TONES, TYPE } from '@/design-system/theme';
import { CenteredMessage } from '@/widgets/frames/centered-message';
import { OnboardScaffold } from '@/widgets/frames/onboard-scaffold';

import { businessRole, type BusinessRole } from '../business-role';
import { joinPath } from '../join/join-steps';
import { Outcome } from '../outcome';
import { useForward } from '../use-forward';
import { reviewProgress } from './review-progress';

const BADGE = { size: 88, iconSize: 38 };

/** Where a new account waits for staff to decide, and from where it is sent on. */
export function PendingScreen() {
  const t = useT();
  const { user, claims } = useAuth();
  const { profile } = useUserProfile({ keepOnError: true });
  const { next, rejected } = reviewProgress(profile);
  const role = businessRole(claims.type);
  useForward(user ? next : '/', profile?.status === 'active');

  if (!user) return <CenteredMessage>{t('Чиглүүлж байна…')}</CenteredMessage>;
  return (
    <OnboardScaffold>
      {rejected ? (
        <Rejected role={role} reason={profile?.kycRejectionReason} />
      ) : (
        <Waiting role={role} />
      )}
      <WaysOut />
    </OnboardScaffold>
  );
}

function Waiting({ role }: { role: BusinessRole }) {
  const t = useT();
  return (
    <>
      <Outcome
        badge={<IconBadge {...BADGE} icon={IconHourglass} accent={roleAccent(role)} />}
        title={t('Бүртгэлийг шалгаж байна')}
        text={t('Таны бүртгэлийг боловсруулж байна. Баталгаажмагц энэ хуудас автоматаар шилжинэ.')}
      />
      <NoteBlock icon={IconHourglass}>
        {t(
          'Хүлээгдэж буй хугацаанд та профайлаа засварлах боломжтой. Баталгаажмагц бид танд мэдэгдэнэ.',
        )}
      </NoteBlock>
    </>
  );
}

function Rejected({ role, reason }: { role: BusinessRole; reason?: string }) {
  const t = useT();
  const { go } = useNav();
  return (
    <>
      <Outcome
        badge={<IconBadge {...BADGE} icon={IconAlertTriangle} accent={TONES.red} />}
        title={t('Бүртгэл татгалзсан')}
        text={t('Та доорх тайлбарыг уншаад баримтаа дахин ачаална уу.')}
      />
      <ErrorNote style={styles.reason}>
        {reason || t('Баримт бичиг шаардлага хангаагүй.')}
      </ErrorNote>
      <PrimaryButton accent={roleAccent(role).fg} onPress={() => go(joinPath(role, 'kyc'))}>
        {t('Баримт дахин ачаалах')}
      </PrimaryButton>
    </>
  );
}

function WaysOut() {
  const t = useT();
  const { go } = useNav();
  return (
    <HStack gap={SP.lg} justify="center" style={styles.links}>
      <TextLink
        label={t('Нүүр хуудас')}
        color={TOKENS.inkMuted}
        weight="500"
        onPress={() => go('/')}
      />
      <View style={styles.line} />
      <Tap hitSlop={8} onPress={logOut} pressedOpacity={0.6} style={styles.logOut}>
        <IconLogOut size={15} color={TOKENS.red} />
        <Text style={styles.logOutLabel}>{t('Гарах')}</Text>
      </Tap>
    </HStack>
  );
}

const styles = StyleSheet.create({
  reason: { marginBottom: SP.lg },
  links: { marginTop: 28 },
  line: { width: 1, height: 14, backgroundColor: TOKENS.hairlineStrong },
  logOut: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  logOutLabel: { ...TYPE.medium, color: TOKENS.red },
});
