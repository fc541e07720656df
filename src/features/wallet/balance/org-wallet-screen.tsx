import { useT } from '@/core/language/use-t';
import { ORG_ACCENT } from '@/design-system/theme';
import { Shell } from '@/widgets/frames/shell';

import { ProducerWallet } from './producer-wallet';
import { ORG_RULE } from './withdraw-rules';

/** The organisation's wallet tab. */
export function OrgWalletScreen() {
  const t = useT();

  return (
    <Shell role="org" showBack title={t('Хэтэвч')} fillBody>
      <ProducerWallet accent={ORG_ACCENT} rule={ORG_RULE} />
    </Shell>
  );
}
