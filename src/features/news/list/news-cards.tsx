import { memo, type ReactNode } from 'react';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { useLang, useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { href } from '@/core/outside-text';
import {
  Card,
  HStack,
  IconArrowRight,
  IconFileText,
  IconStar,
  Picture,
  StatusPill,
} from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import { articleDate, newsText } from '@/domain/news/article-text';
import type { NewsArticle } from '@/domain/news/records';

interface ArticleCardProps {
  article: NewsArticle;
  width?: number;
  coverSize: ViewStyle;
  children: ReactNode;
}

function ArticleCard({ article, width, coverSize, children }: ArticleCardProps) {
  const t = useT();
  const { lang } = useLang();
  const { go } = useNav();
  const { articleId, coverUrl } = article;

  return (
    <Card
      label={newsText(article, lang).title ? undefined : t('Унших')}
      onPress={() => go(href('/news/[articleId]', { articleId }))}
      flush
      style={{ width }}
    >
      <Picture
        uri={coverUrl}
        fadeMs={140}
        fallback={<IconFileText size={30} strokeWidth={1.6} color={TOKENS.coral} />}
        style={[styles.cover, coverSize]}
      />
      {children}
    </Card>
  );
}

export const BigCard = memo(function BigCard({ article }: { article: NewsArticle }) {
  const t = useT();
  const { lang } = useLang();
  const { title, excerpt, category } = newsText(article, lang);
  const date = articleDate(article, lang);

  return (
    <ArticleCard article={article} coverSize={styles.wide}>
      <View style={styles.bigTexts}>
        <HStack wrap gap={6}>
          {article.pinned ? <PinnedChip /> : null}
          {category ? (
            <StatusPill tone="coral" style={styles.category}>
              {category}
            </StatusPill>
          ) : null}
          {date ? <Text style={TYPE.meta}>{date}</Text> : null}
        </HStack>
        <Text style={styles.bigTitle}>{title}</Text>
        {excerpt ? (
          <Text numberOfLines={2} style={styles.excerpt}>
            {excerpt}
          </Text>
        ) : null}
        <HStack gap={5}>
          <Text style={styles.read}>{t('Унших')}</Text>
          <IconArrowRight size={15} color={TOKENS.coral} />
        </HStack>
      </View>
    </ArticleCard>
  );
});

function PinnedChip() {
  const t = useT();
  return (
    <HStack gap={SP.xs} style={styles.pinned}>
      <IconStar size={11} color={TOKENS.amber} />
      <Text style={styles.pinnedLabel}>{t('Онцлох')}</Text>
    </HStack>
  );
}

interface SmallCardProps {
  article: NewsArticle;
  width: number;
}

export const SmallCard = memo(function SmallCard({ article, width }: SmallCardProps) {
  const { lang } = useLang();
  const date = articleDate(article, lang);
  const height = Math.round((width * 10) / 16);

  return (
    <ArticleCard article={article} width={width} coverSize={{ height }}>
      <View style={styles.smallTexts}>
        {date ? <Text style={TYPE.meta}>{date}</Text> : null}
        <Text numberOfLines={3} style={styles.smallTitle}>
          {newsText(article, lang).title}
        </Text>
      </View>
    </ArticleCard>
  );
});

const styles = StyleSheet.create({
  cover: { backgroundColor: TOKENS.coralSoft },
  wide: { width: '100%', aspectRatio: 16 / 9 },
  bigTexts: { gap: SP.sm, padding: 14 },
  smallTexts: { gap: SP.xs, padding: 10 },
  pinned: {
    paddingVertical: 3,
    paddingHorizontal: SP.sm,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.amberSoft,
  },
  pinnedLabel: { ...TYPE.pill, color: TOKENS.amber },
  category: { maxWidth: 160 },
  bigTitle: { ...TYPE.titleXs, lineHeight: 23 },
  smallTitle: { ...TYPE.strongSm, lineHeight: 18 },
  excerpt: { ...TYPE.mutedLg, lineHeight: 19 },
  read: { ...TYPE.strongSm, color: TOKENS.coral },
});
