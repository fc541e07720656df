import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { IconStar, PrimaryButton } from '@/design-system';
import { roleAccent, TOKENS } from '@/design-system/theme';
import type { SettlementRef } from '@/domain/settlement/calls';
import { ratingHref, type PartyRole } from '@/domain/settlement/links';

/** Leads from a paid settlement to the rating of the other side. */
export function RateButton({ rater, ...settlement }: SettlementRef & { rater: PartyRole }) {
  const t = useT();
  const { go } = useNav();
  return (
    <PrimaryButton
      accent={roleAccent(rater).fg}
      leadingIcon={<IconStar size={18} color={TOKENS.onBrand} />}
      onPress={() => go(ratingHref(rater, settlement))}
    >
      {t('Үнэлгээ өгөх')}
    </PrimaryButton>
  );
}
