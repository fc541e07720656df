import { StyleSheet, Text, View } from 'react-native';

import { openUrlQuietly } from '@/core/device/open-url';
import { useT } from '@/core/language/use-t';
import { Card, IconBadge, IconChevronRight, IconMessageCircle } from '@/design-system';
import { SP, TOKENS, TONES, TYPE } from '@/design-system/theme';
import { useLandingStats } from '@/domain/platform/queries';
import { socialLink } from '@/domain/platform/social-links';

/** Leads to the platform's chat, for a device that the tree does not have. */
export function ChatCard() {
  const t = useT();
  const { stats } = useLandingStats();

  return (
    <Card onPress={() => openUrlQuietly(socialLink(stats, 'messenger'))} style={styles.card}>
      <IconBadge icon={IconMessageCircle} accent={TONES.blue} />
      <View style={styles.texts}>
        <Text style={TYPE.strong}>{t('Таньж чадахгүй байна уу?')}</Text>
        <Text style={styles.text}>
          {t('Хэрэгслийнхээ зургийг Facebook чатаар илгээнэ үү. Бид хараад үнийг нь хэлнэ.')}
        </Text>
      </View>
      <IconChevronRight size={16} color={TOKENS.inkSubtle} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: SP.md },
  texts: { flex: 1, gap: 2 },
  text: { ...TYPE.mutedSm, lineHeight: 17 },
});
