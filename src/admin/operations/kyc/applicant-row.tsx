import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AdminBtn, ButtonRow, ListRow, TEXT } from '@/admin/kit';
import { fmtAbs } from '@/admin/kit/format/times';
import { accountName, firstLetters, type Account } from '@/admin/shared/account-record';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { href } from '@/core/outside-text';
import { Avatar, HStack, IconAlertTriangle, IconFileText, StatusPill } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

import { applicantTone, typeLabel } from './applicant';
import { ApproveButton } from './approve-button';

const AVATAR_SIZE = 36;
const GAP = 10;

interface ApplicantRowProps {
  applicant: Account;
  busy: boolean;
  onApprove: (applicant: Account) => void;
  onReject: (applicant: Account) => void;
}

export const ApplicantRow = memo(function ApplicantRow({
  applicant,
  busy,
  onApprove,
  onReject,
}: ApplicantRowProps) {
  const t = useT();
  const { go } = useNav();
  const { uid, displayName, email, kycRejectionCount, updatedAt } = applicant;
  const tone = applicantTone(applicant);

  return (
    <ListRow>
      <HStack gap={GAP} align="flex-start">
        <Avatar size={AVATAR_SIZE} tone={tone} initials={firstLetters(displayName)} />
        <View style={styles.who}>
          <Text numberOfLines={1} style={TEXT.rowTitle}>
            {accountName(applicant)}
          </Text>
          <Text numberOfLines={1} style={TEXT.meta}>
            {email}
          </Text>
          <HStack wrap gap={SP.sm} justify="space-between" style={styles.kind}>
            <StatusPill tone={tone}>{t(typeLabel(applicant))}</StatusPill>
            <Text style={TEXT.hint}>{fmtAbs(updatedAt)}</Text>
          </HStack>
        </View>
      </HStack>
      {kycRejectionCount > 0 ? (
        <HStack gap={SP.xs} style={styles.history}>
          <IconAlertTriangle size={12} color={TOKENS.red} />
          <Text numberOfLines={1} style={[TEXT.meta, styles.warning]}>
            {`${t('Өмнө')} ${kycRejectionCount} ${t('удаа татгалзсан')}`}
          </Text>
        </HStack>
      ) : null}
      <ButtonRow>
        <AdminBtn
          tone="ghost"
          size="sm"
          leadingIcon={IconFileText}
          onPress={() => go(href('/admin/kyc/[uid]', { uid }))}
        >
          {t('Үзэх')}
        </AdminBtn>
        <AdminBtn tone="ghost" size="sm" onPress={() => onReject(applicant)}>
          {t('Татгалзах')}
        </AdminBtn>
        <ApproveButton size="sm" busy={busy} onPress={() => onApprove(applicant)} />
      </ButtonRow>
    </ListRow>
  );
});

const styles = StyleSheet.create({
  who: { flex: 1, gap: 2 },
  kind: { marginTop: SP.xs },
  history: { marginLeft: AVATAR_SIZE + GAP },
  warning: { flexShrink: 1, color: TOKENS.red },
});
