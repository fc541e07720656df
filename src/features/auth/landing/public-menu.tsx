import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Divider, HStack, IconX, LogoEmblem, ScrollArea, Tap } from '@/design-system';
import {
  StickerAbout,
  StickerHelp,
  StickerPlay,
  StickerShield,
} from '@/design-system/illustrations';
import { font, SP, TOKENS, TYPE } from '@/design-system/theme';
import { forgetIntroSeen } from '@/domain/platform/intro-seen';
import { headerStyles } from '@/widgets/frames/header-styles';
import { Wordmark } from '@/widgets/frames/wordmark';

import { Drawer } from './drawer';
import { MenuRow } from './menu-row';

/** The side drawer that gives a signed-out visitor the public information pages. */
export function PublicMenu({ open, onClose }: { open: boolean; onClose: () => void }) {
  const t = useT();
  const { go } = useNav();

  function openPage(path: string) {
    onClose();
    go(path);
  }

  async function replayIntro() {
    onClose();
    await forgetIntroSeen();
    go('/intro');
  }

  return (
    <Drawer open={open} label={t('Цэс')} onClose={onClose}>
      <HStack gap={SP.sm} style={styles.head}>
        <LogoEmblem size={36} />
        <View style={styles.fill}>
          <Wordmark size={19} />
        </View>
        <Tap
          aria-label={t('Хаах')}
          hitSlop={8}
          onPress={() => onClose()}
          pressedStyle={styles.closePressed}
          style={[headerStyles.roundButton, styles.close]}
        >
          <IconX size={17} strokeWidth={2.2} color={TOKENS.inkMuted} />
        </Tap>
      </HStack>
      <Divider />

      <ScrollArea contentContainerStyle={styles.body}>
        <Text style={styles.caption}>{t('МЭДЭЭЛЭЛ БА ТУСЛАМЖ')}</Text>
        <MenuRow
          sticker={StickerAbout}
          label={t('Бидний тухай')}
          sub={t('Бид хэн бэ, юу хийдэг вэ')}
          onPress={() => openPage('/about')}
        />
        <MenuRow
          sticker={StickerHelp}
          label={t('Заавар, тусламж')}
          sub={t('Хэрхэн ашиглах вэ? Холбоо барих')}
          onPress={() => openPage('/help')}
        />
        <MenuRow
          sticker={StickerPlay}
          label={t('Танилцуулга видео')}
          sub={t('Аппын товч танилцуулга — 1 минут')}
          onPress={replayIntro}
        />
        <MenuRow
          sticker={StickerShield}
          label={t('Нууцлалын бодлого')}
          sub={t('Таны мэдээллийг хэрхэн хамгаалдаг вэ')}
          onPress={() => openPage('/policy')}
        />
      </ScrollArea>

      <Divider />
      <Text style={styles.footer}>Velmora · Ulaanbaatar</Text>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: SP.lg, paddingBottom: SP.md },
  fill: { flex: 1 },
  close: { width: 34, height: 34 },
  closePressed: { backgroundColor: TOKENS.chipBg },
  body: { gap: SP.sm, padding: SP.lg },
  caption: font(11, '700', TOKENS.inkSubtle, { marginBottom: 2, letterSpacing: 0.6 }),
  footer: { ...TYPE.hintSm, paddingTop: SP.md, paddingHorizontal: SP.lg },
});
