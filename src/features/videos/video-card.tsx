import { useRef, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import type { PlayerHandle } from '@/core/device/native-video-props';
import { useT } from '@/core/language/use-t';
import { Card, HStack, IconArrowRight, Tap } from '@/design-system';
import { RADIUS, TYPE, useRoleAccent } from '@/design-system/theme';
import type { VideoEntry } from '@/domain/media/records';
import { VideoPlayer } from '@/widgets/media/video-player';

/** How far from the screen a video starts to load, in screen heights. */
const LOOK_AHEAD = 0.5;

interface VideoCardProps {
  video: VideoEntry;
  index: number;
  /** How far the list has been scrolled. */
  scrolled: number;
}

/** One video of the list, which plays in place. It loads once it is near the screen or is played. */
export function VideoCard({ video, index, scrolled }: VideoCardProps) {
  const t = useT();
  const accent = useRoleAccent();
  const { height } = useWindowDimensions();
  const player = useRef<PlayerHandle>(null);
  const [top, setTop] = useState(Infinity);
  const [loadedBy, setLoadedBy] = useState<'nearness' | 'press'>();

  const screensAway = (top - scrolled) / height;
  if (!loadedBy && screensAway > -LOOK_AHEAD && screensAway < 1 + LOOK_AHEAD)
    setLoadedBy('nearness');

  return (
    <View onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}>
      <Card flush>
        <VideoPlayer
          src={video.url}
          title={video.title}
          radius={0}
          playerRef={player}
          deferred={!loadedBy}
          autoPlay={loadedBy === 'press'}
        />
        <View style={styles.texts}>
          <HStack gap={10}>
            <View style={[styles.badge, { backgroundColor: accent.soft }]}>
              <Text style={[TYPE.bold, { color: accent.fg }]}>{index + 1}</Text>
            </View>
            <Text accessibilityRole="header" style={styles.title}>
              {video.title}
            </Text>
          </HStack>
          {video.description ? (
            <Text numberOfLines={2} style={styles.description}>
              {video.description}
            </Text>
          ) : null}
          <Tap
            hitSlop={12}
            pressedOpacity={0.6}
            onPress={() => (loadedBy ? player.current?.play() : setLoadedBy('press'))}
            style={styles.action}
          >
            <Text style={[TYPE.strongSm, { color: accent.fg }]}>{t('Үзэх')}</Text>
            <IconArrowRight size={15} color={accent.fg} />
          </Tap>
        </View>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 8, padding: 14 },
  badge: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.pill,
  },
  title: { ...TYPE.heading, flex: 1, lineHeight: 20 },
  description: { ...TYPE.muted, lineHeight: 18 },
  action: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 5 },
});
