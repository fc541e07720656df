import { StyleSheet, Text, View } from 'react-native';

import { fmtShortDate } from '@/core/format/dates';
import { dotted } from '@/core/format/join';
import { shortId } from '@/core/format/short-id';
import { useT } from '@/core/language/use-t';
import { Avatar } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';
import { useOrder } from '@/domain/orders/queries';
import { UNNAMED_CENTER } from '@/domain/settlement/history';
import type { PartyRole } from '@/domain/settlement/links';
import { useSettlement } from '@/domain/settlement/queries';
import { settlementScopeOf } from '@/domain/settlement/records';

interface RatedPartyProps {
  verifId: string;
  scope: string;
  raterRole: PartyRole;
}

/** Who is being rated, and for what. Only an order names the other side; a walk-in does not. */
export function RatedParty({ verifId, scope, raterRole }: RatedPartyProps) {
  const t = useT();
  const { settlement } = useSettlement(settlementScopeOf(scope), verifId);
  const orderId = scope === 'verification' ? settlement?.orderId : undefined;
  const { order } = useOrder(orderId);

  const ratesProducer = raterRole === 'ctr';
  const name = ratesProducer
    ? order?.requesterName || t('Захиалагч')
    : order?.claimedByCenterName || t(UNNAMED_CENTER);
  const occasion = orderId ? `${t('Захиалга')} ${shortId(orderId)}` : t('Тушаалт');
  const date = fmtShortDate(settlement?.completedAt ?? settlement?.createdAt);

  return (
    <View style={styles.party}>
      <Avatar size={64} initials={name.slice(0, 2)} tone={ratesProducer ? 'coral' : 'green'} />
      <Text style={styles.name}>{name}</Text>
      <Text style={TYPE.caption}>{dotted(occasion, date)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  party: { alignItems: 'center', gap: SP.xs },
  name: { ...TYPE.titleSm, marginTop: SP.xs, textAlign: 'center' },
});
