import { StyleSheet } from 'react-native';

import { unlessDenied } from '@/core/backend/live';
import { shareText } from '@/core/device/share';
import { useLang, useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useParam } from '@/core/navigation/use-param';
import { EmptyState, IconFileText, IconShare, Loaded, LoaderScreen, Tap } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';
import { articleShare } from '@/domain/news/article-text';
import { useArticle } from '@/domain/news/queries';
import type { NewsArticle } from '@/domain/news/records';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { headerStyles } from '@/widgets/frames/header-styles';
import { Page } from '@/widgets/frames/page';

import { ArticleBody } from './article-body';
import { Comments } from './comments';
import { Reactions } from './reactions';

/** One article, with the readers' reactions and comments. */
export function NewsArticlePage() {
  const t = useT();
  const { back } = useNav();
  const { article, loading, error, retry } = useArticle(useParam('articleId'));

  if (!article) {
    return (
      <Page title={t('Мэдээ')} onBack={back}>
        <Loaded
          loading={loading}
          error={unlessDenied(error)}
          onRetry={retry}
          placeholder={<LoaderScreen />}
        >
          <EmptyState
            icon={IconFileText}
            title={t('Мэдээ олдсонгүй')}
            body={t('Энэ мэдээ устсан эсвэл хаягдсан байж магадгүй.')}
          />
        </Loaded>
      </Page>
    );
  }

  return (
    <Page title={t('Мэдээ')} onBack={back} action={<ShareButton article={article} />}>
      <FrameScroll key={article.articleId} contentStyle={styles.body}>
        <ArticleBody article={article} />
        <Reactions article={article} />
        <Comments articleId={article.articleId} />
      </FrameScroll>
    </Page>
  );
}

function ShareButton({ article }: { article: NewsArticle }) {
  const t = useT();
  const { lang } = useLang();

  return (
    <Tap
      aria-label={t('Хуваалцах')}
      hitSlop={6}
      pressedOpacity={0.7}
      onPress={() => shareText(articleShare(article, lang))}
      style={headerStyles.roundButton}
    >
      <IconShare size={17} color={TOKENS.ink} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  body: { gap: SP.md, padding: SP.xl },
});
