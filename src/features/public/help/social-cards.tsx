/*
 * Shows a grid of cards that open the organisation's social pages. What a card looks like is fixed
 * in `CARDS`, while its address comes from the landing stats through `socialLink`, with `service`
 * as the link between the two.
 */
import { StyleSheet, Text, View } from 'react-native';

import { openUrlQuietly } from '@/core/device/open-url';
import { useT } from '@/core/language/use-t';
import {
  Card,
  HStack,
  IconBadge,
  IconFacebook,
  IconInstagram,
  IconMessageCircle,
  IconYoutube,
} from '@/design-system';
import { RADIUS, TONES, TYPE } from '@/design-system/theme';
import { useLandingStats } from '@/domain/platform/queries';
import { socialLink } from '@/domain/platform/social-links';
import { CardsSection } from '@/features/public/cards-section';

/**
 * `as const` keeps `service` and `tone` as literal types, which lets `tone` index `TONES` without
 * a cast. Names are shown as they stand, but handles go through `t`, since some of them are
 * phrases.
 */
const CARDS = [
  { service: 'facebook', name: 'Facebook', handle: 'Velmora', icon: IconFacebook, tone: 'blue' },
  {
    service: 'instagram',
    name: 'Instagram',
    handle: '@velmora',
    icon: IconInstagram,
    tone: 'coral',
  },
  {
    service: 'messenger',
    name: 'Messenger',
    handle: 'Чат бичих',
    icon: IconMessageCircle,
    tone: 'teal',
  },
  { service: 'youtube', name: 'YouTube', handle: 'Видео суваг', icon: IconYoutube, tone: 'red' },
] as const;

/** The organisation's pages on social media, two to a row. */
export function SocialCards() {
  const t = useT();
  // Loading and error are not looked at, so the cards are drawn at once. The link is worked out on
  // the press, from the stats of the latest render.
  const { stats } = useLandingStats();

  return (
    <CardsSection title="Биднийг дагаарай">
      <HStack wrap gap={10}>
        {CARDS.map(({ service, name, handle, icon, tone }) => (
          <Card
            key={service}
            onPress={() => openUrlQuietly(socialLink(stats, service))}
            style={styles.card}
          >
            <IconBadge icon={icon} accent={TONES[tone]} size={38} radius={RADIUS.md} />
            <View style={styles.texts}>
              <Text numberOfLines={1} style={TYPE.strongSm}>
                {name}
              </Text>
              <Text numberOfLines={1} style={TYPE.meta}>
                {t(handle)}
              </Text>
            </View>
          </Card>
        ))}
      </HStack>
    </CardsSection>
  );
}

/**
 * A basis of 40% puts two cards on a line, and growth then fills what is left. In a row 360 wide,
 * two cards and the gap need 144 + 10 + 144 = 298, while a third would bring it to 452 and so
 * wraps.
 */
const styles = StyleSheet.create({
  card: {
    flexBasis: '40%',
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
  },
  texts: { flex: 1, gap: 1 },
});
