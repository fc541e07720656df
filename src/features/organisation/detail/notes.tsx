import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import {
  HStack,
  IconBadge,
  IconChevronRight,
  IconClock,
  IconStar,
  Tap,
  type IconComponent,
} from '@/design-system';
import { RADIUS, SP, TOKENS, TONES, TYPE, type Accent } from '@/design-system/theme';
import { ratingHref } from '@/domain/settlement/links';

/** Says that no buying point has taken the order yet. */
export function WaitingNote() {
  const t = useT();

  return (
    <TintedNote
      accent={TONES.blue}
      icon={IconClock}
      title={t('Хүлээгдэж байна')}
      text={t('Анх таны захиалгыг авах цэг олдоход мэдэгдэх болно.')}
    />
  );
}

/** Leads to the rating of the order's settlement. */
export function RatingLink({ verifId }: { verifId: string }) {
  const t = useT();
  const { go } = useNav();

  return (
    <Tap onPress={() => go(ratingHref('org', { verifId, scope: 'verification' }))}>
      <TintedNote
        accent={TONES.amber}
        icon={IconStar}
        title={t('Санал хүсэлт өгөх')}
        text={t('Энэ захиалгын туршлагаа хуваалцаарай')}
        trailing={<IconChevronRight size={16} color={TOKENS.amber} />}
      />
    </Tap>
  );
}

interface TintedNoteProps {
  accent: Accent;
  icon: IconComponent;
  title: string;
  text: string;
  trailing?: ReactNode;
}

function TintedNote({ accent, icon, title, text, trailing }: TintedNoteProps) {
  return (
    <HStack gap={SP.md} style={[styles.note, { backgroundColor: accent.soft }]}>
      <IconBadge icon={icon} color={accent.fg} background={TOKENS.card} size={36} />
      <View style={styles.texts}>
        <Text style={[TYPE.strong, { color: accent.fg }]}>{title}</Text>
        <Text style={styles.text}>{text}</Text>
      </View>
      {trailing}
    </HStack>
  );
}

const styles = StyleSheet.create({
  note: { padding: 14, borderRadius: RADIUS.lg },
  texts: { flex: 1, gap: 2 },
  text: { ...TYPE.mutedSm, lineHeight: 17 },
});
