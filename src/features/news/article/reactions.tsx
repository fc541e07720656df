import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { ScrollArea, Tap } from '@/design-system';
import { font, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import { NEWS_REACTIONS } from '@/domain/news/reactions';
import type { NewsArticle } from '@/domain/news/records';

import { Block } from './block';
import { useReaction } from './use-reaction';

/** A button for each reaction. The counts are the server's alone. */
export function Reactions({ article }: { article: NewsArticle }) {
  const t = useT();
  const { chosen, react } = useReaction(article.articleId);

  return (
    <Block title={t('Энэ мэдээнд хариу үлдээх')}>
      <ScrollArea horizontal contentContainerStyle={styles.row}>
        {NEWS_REACTIONS.map(({ kind, emoji, label }) => (
          <Tap
            key={kind}
            aria-label={t(label)}
            aria-selected={kind === chosen}
            pressedOpacity={0.7}
            onPress={() => react(kind)}
            style={[styles.button, kind === chosen && styles.chosen]}
          >
            <Text style={styles.emoji}>{emoji}</Text>
            <Text style={[TYPE.tag, { color: kind === chosen ? TOKENS.coral : TOKENS.inkMuted }]}>
              {article.reactionCounts[kind] ?? 0}
            </Text>
          </Tap>
        ))}
      </ScrollArea>
    </Block>
  );
}

const styles = StyleSheet.create({
  row: { gap: SP.sm },
  button: {
    minWidth: 56,
    alignItems: 'center',
    gap: 2,
    padding: SP.sm,
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.hairline,
  },
  chosen: { borderColor: TOKENS.coral, backgroundColor: TOKENS.coralSoft },
  emoji: font(24),
});
