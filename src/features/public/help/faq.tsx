/*
 * Shows the help questions as a list that can be searched and unfolded. `Faq` holds the search
 * text and the one open entry, filters `HELP_FAQ` on each render and tells each `FaqItem` whether
 * it is open. The items keep no state, so opening one closes the other.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { isAnswered } from '@/core/backend/live';
import { groupDigits } from '@/core/format/numbers';
import { matchesText } from '@/core/format/search';
import { useT } from '@/core/language/use-t';
import { Card, Divider, SearchField } from '@/design-system';
import { TYPE } from '@/design-system/theme';
import { useLandingStats } from '@/domain/platform/queries';
import { Expander } from '@/features/public/expander';
import { CardsSection } from '@/features/public/cards-section';
import { textStyles } from '@/features/public/text-styles';

import { HELP_FAQ, type FaqEntry } from './help-content';

/** The questions that people ask, searchable, one open at a time. */
export function Faq() {
  const t = useT();
  const [search, setSearch] = useState('');
  // Holds the entry itself and not its position, which would shift as the search narrows the list.
  // Comparing by identity works because `filter` returns the same objects.
  const [opened, setOpened] = useState<FaqEntry>();
  // Both the original and the translated texts are given to the match, so a search isn't tied to
  // the language on screen. The minimum that `FaqItem` appends is not part of what is searched.
  const matches = HELP_FAQ.filter(({ q, a }) => matchesText(search, q, a, t(q), t(a)));

  function changeSearch(text: string) {
    setSearch(text);
    // Without this, an entry that was filtered out would come back open once it matched again.
    setOpened(undefined);
  }

  return (
    <CardsSection title="Түгээмэл асуулт">
      <SearchField value={search} onChangeText={changeSearch} placeholder={t('Асуултаа хайх…')} />
      <Card flush>
        {matches.map((item) => (
          <FaqItem
            key={item.q}
            item={item}
            open={item === opened}
            onToggle={() => setOpened(item === opened ? undefined : item)}
          />
        ))}
        {matches.length === 0 ? (
          <Text style={[textStyles.paragraph, styles.noMatch]}>
            {t('Ийм асуулт олдсонгүй. Дээрх сувгуудаар холбогдоно уу.')}
          </Text>
        ) : null}
      </Card>
    </CardsSection>
  );
}

interface FaqItemProps {
  item: FaqEntry;
  open: boolean;
  onToggle: () => void;
}

function FaqItem({ item, open, onToggle }: FaqItemProps) {
  const t = useT();
  const { stats, ...settings } = useLandingStats();
  // The threshold is printed only when `isAnswered` accepts the query's state; until then an
  // ellipsis takes its place, so no unconfirmed amount is shown.
  const minimum = isAnswered(settings)
    ? `₮${groupDigits(stats.regularUserPayoutThresholdMnt)}.`
    : '…';
  // The amount follows the translated answer after a space and brings its own full stop, so an
  // answer with `endsWithMinimum` has to read on into it.
  const ending = item.endsWithMinimum ? ` ${minimum}` : '';

  return (
    <View>
      <Divider />
      <Expander open={open} onToggle={onToggle}>
        <Text style={styles.question}>{t(item.q)}</Text>
      </Expander>
      {open ? (
        <Text style={[textStyles.paragraph, styles.answer]}>{t(item.a) + ending}</Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { ...TYPE.strong, flex: 1, lineHeight: 20 },
  answer: { paddingHorizontal: 14, paddingBottom: 14 },
  noMatch: { padding: 14, textAlign: 'center' },
});
