import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useLang, useT } from '@/core/language/use-t';
import { HStack, SearchField, SelectField } from '@/design-system';
import { SP, TOKENS, TYPE } from '@/design-system/theme';
import type { NewsArticle } from '@/domain/news/records';

import { categoryOptions, isNarrowed, monthOptions, type NewsFilter } from './news-filter';

interface NewsControlsProps {
  /** Every article, unfiltered, so that a choice never hides the other options. */
  news: readonly NewsArticle[];
  filter: NewsFilter;
  onChange: (filter: NewsFilter) => void;
  matches: number;
}

/** The search, the two selects and the number of articles that they leave. */
export function NewsControls({ news, filter, onChange, matches }: NewsControlsProps) {
  const t = useT();
  const { lang } = useLang();
  const categories = useMemo(() => categoryOptions(news, lang), [news, lang]);
  const months = useMemo(() => monthOptions(news, t), [news, t]);
  const byCategory = categories.length > 0;
  const byMonth = months.length > 1;
  const select = { clearLabel: t('Бүгдийг харуулах'), accent: TOKENS.coral, style: styles.select };

  return (
    <View style={styles.controls}>
      <SearchField
        placeholder={t('Мэдээ хайх…')}
        clearLabel={t('Цэвэрлэх')}
        value={filter.search}
        onChangeText={(search) => onChange({ ...filter, search })}
      />
      {byCategory || byMonth ? (
        <HStack gap={SP.sm}>
          {byCategory ? (
            <SelectField
              {...select}
              title={t('Ангилал')}
              emptyLabel={t('Бүх ангилал')}
              options={categories}
              value={filter.category}
              onChange={(category) => onChange({ ...filter, category })}
            />
          ) : null}
          {byMonth ? (
            <SelectField
              {...select}
              title={t('Хугацаа')}
              emptyLabel={t('Бүх хугацаа')}
              options={months}
              value={filter.month}
              onChange={(month) => onChange({ ...filter, month })}
            />
          ) : null}
        </HStack>
      ) : null}
      {isNarrowed(filter) && matches > 0 ? (
        <Text aria-live="polite" style={TYPE.caption}>
          {`${matches} ${t('мэдээ олдлоо', matches)}`}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  controls: { gap: 10 },
  select: { flex: 1 },
});
