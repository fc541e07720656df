import { StyleSheet, Text } from 'react-native';

import { shareText } from '@/core/device/share';
import { dotted } from '@/core/format/join';
import { useLang, useT } from '@/core/language/use-t';
import { HStack, Picture, StatusPill, Tap } from '@/design-system';
import { font, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import { articleDate, newsText } from '@/domain/news/article-text';
import type { NewsArticle } from '@/domain/news/records';

/** The article itself. Its text is plain: line breaks are kept, and no markup is read. */
export function ArticleBody({ article }: { article: NewsArticle }) {
  const t = useT();
  const { lang } = useLang();
  const { coverUrl, tags, facebookUrl } = article;
  const { title, body, category } = newsText(article, lang);
  const byline = dotted(article.authorName, articleDate(article, lang));

  return (
    <>
      {coverUrl ? <Picture uri={coverUrl} style={styles.cover} /> : null}
      {category ? (
        <StatusPill tone="coral" style={styles.category}>
          {category}
        </StatusPill>
      ) : null}
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {byline ? <Text style={TYPE.mutedSm}>{byline}</Text> : null}
      <Text style={styles.body}>{body}</Text>
      {tags.length > 0 ? (
        <HStack wrap gap={6}>
          {tags.map((tag, index) => (
            <StatusPill key={index} tone="neutral" style={styles.tag}>
              {tag}
            </StatusPill>
          ))}
        </HStack>
      ) : null}
      {facebookUrl ? (
        <Tap
          pressedOpacity={0.8}
          onPress={() => shareText({ message: facebookUrl })}
          style={styles.post}
        >
          <Text style={styles.postLabel}>{t('Facebook дээрх нийтлэлийг харах')}</Text>
        </Tap>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  cover: {
    width: '100%',
    aspectRatio: 16 / 9,
    borderRadius: RADIUS.lg,
    backgroundColor: TOKENS.stage,
  },
  title: font(23, '700', TOKENS.ink, { lineHeight: 29, letterSpacing: -0.5 }),
  body: font(15, '400', TOKENS.ink, { lineHeight: 23 }),
  category: { maxWidth: '100%' },
  tag: { maxWidth: '100%', backgroundColor: TOKENS.stage },
  post: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: SP.md,
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  postLabel: { ...TYPE.strong, color: TOKENS.blue, textAlign: 'center' },
});
