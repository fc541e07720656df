import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { failureMessage } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { EmptyState, IconVideo, InlineNote, Loader } from '@/design-system';
import { SP } from '@/design-system/theme';
import { usePublishedVideos } from '@/domain/media/queries';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';

import { VideoCard } from './video-card';

/** The cards get the scroll position in steps of this length, not on every frame. */
const SCROLL_STEP = 100;

/** The instructional videos. Not a virtualised list: a video scrolled out of view plays on. */
export function VideosScreen() {
  const t = useT();
  const { back } = useNav();
  const [steps, setSteps] = useState(0);

  return (
    <Page title={t('Видео')} onBack={back}>
      <FrameScroll
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          setSteps(Math.round(nativeEvent.contentOffset.y / SCROLL_STEP))
        }
        contentStyle={styles.body}
      >
        <VideoBody scrolled={steps * SCROLL_STEP} />
      </FrameScroll>
    </Page>
  );
}

function VideoBody({ scrolled }: { scrolled: number }) {
  const t = useT();
  const { videos, loading, error } = usePublishedVideos();

  if (loading) return <Loader style={styles.loader} />;
  if (error) {
    return (
      <InlineNote>{`${t('Видео ачаалахад алдаа гарлаа')}: ${t(failureMessage(error))}`}</InlineNote>
    );
  }
  if (videos.length === 0) {
    return (
      <EmptyState
        icon={IconVideo}
        title={t('Видео алга')}
        body={t('Заавар видео удахгүй нэмэгдэнэ.')}
      />
    );
  }
  return videos.map((video, index) => (
    <VideoCard key={video.videoId} video={video} index={index} scrolled={scrolled} />
  ));
}

const styles = StyleSheet.create({
  body: { gap: 14, padding: SP.xl },
  loader: { paddingVertical: 40 },
});
