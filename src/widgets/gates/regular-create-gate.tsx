import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useAuth } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { IconWallet, Tap } from '@/design-system';
import { RADIUS, TOKENS, TONES, TYPE } from '@/design-system/theme';
import { useRegularSubscription } from '@/domain/membership/queries';
import { RegularPlanPicker } from '@/widgets/membership/regular-plan-picker';

import { GateBlock } from './gate-block';

/** Earlier requests stay within reach without a plan. */
const OWN_REQUESTS = [
  { label: 'Миний дахивар тушаалт', path: '/user/sell-requests' },
  { label: 'Миний хог ачуулга', path: '/user/haul-requests' },
];

/** Offers a household the monthly plan in place of a form that needs it. */
export function RegularCreateGate({ children }: { children: ReactNode }) {
  const t = useT();
  const { go } = useNav();
  const { claims } = useAuth();
  const plan = useRegularSubscription();

  if (claims.type !== 'regular' || plan.loading || plan.active) return children;
  return (
    <GateBlock
      icon={IconWallet}
      accent={TONES.coral}
      title={t('Сарын багц')}
      text={t('Энэ үйлчилгээг ашиглахын тулд сарын багц аваарай.')}
    >
      <RegularPlanPicker />
      <View style={styles.links}>
        {OWN_REQUESTS.map(({ label, path }) => (
          <Tap key={path} onPress={() => go(path)} style={styles.link}>
            <Text style={styles.linkLabel}>{t(label)}</Text>
          </Tap>
        ))}
      </View>
    </GateBlock>
  );
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', gap: 8 },
  link: {
    flex: 1,
    justifyContent: 'center',
    minHeight: 44,
    padding: 8,
    borderRadius: RADIUS.md,
    backgroundColor: TOKENS.card,
  },
  linkLabel: { ...TYPE.mediumXs, color: TOKENS.coral, textAlign: 'center' },
});
