import { StyleSheet, Text, View } from 'react-native';

import { CardError, figure, TEXT } from '@/admin/kit';
import { userTypeLabel, userTypeTone } from '@/admin/shared/account-labels';
import type { Fetched } from '@/core/backend/use-fetched';
import { groupDigits } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { HStack, IconBuilding2, IconLandmark, IconUser } from '@/design-system';
import { SP, TOKENS, TONES } from '@/design-system/theme';

import { FigureCard } from './panels';
import type { UserCounts } from './queries';
import { UserTypeRow } from './user-type-row';

const COUNTED_TYPES = [
  ['regular', IconUser],
  ['org', IconBuilding2],
  ['center', IconLandmark],
  ['child', IconUser],
  ['collector', IconUser],
] as const;

export function UsersCard({ read }: { read: Fetched<UserCounts> }) {
  const t = useT();

  function warningLine(label: string, count = 0) {
    const color = count > 0 ? TOKENS.red : TOKENS.inkMuted;
    return (
      <HStack role="group" aria-label={label} justify="space-between" style={styles.warning}>
        <Text style={TEXT.label}>{label}</Text>
        <Text style={[TEXT.amount, { color }]}>{figure(read, groupDigits(count))}</Text>
      </HStack>
    );
  }

  return (
    <FigureCard title={t('Хэрэглэгчид')} icon={IconUser}>
      {read.error ? (
        <CardError />
      ) : (
        <View>
          {COUNTED_TYPES.map(([type, icon]) => (
            <UserTypeRow
              key={type}
              icon={icon}
              label={t(userTypeLabel(type))}
              value={read.data?.[type] ?? 0}
              tone={TONES[userTypeTone(type)]}
              loading={read.loading}
            />
          ))}
          {warningLine(t('Түдгэлзсэн'), read.data?.suspended)}
          {warningLine(t('Татгалзсан KYC'), read.data?.kycRejected)}
        </View>
      )}
    </FigureCard>
  );
}

const styles = StyleSheet.create({
  warning: { paddingTop: SP.md },
});
