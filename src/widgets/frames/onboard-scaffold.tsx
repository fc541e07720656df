import { useRef, type ReactNode } from 'react';
import { StyleSheet, Text, View, type ScrollView } from 'react-native';

import { useAuth } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import {
  HStack,
  IconButton,
  IconChevronLeft,
  RichText,
  ScrollArea,
  useBottomInset,
} from '@/design-system';
import { font, RADIUS, roleAccent, TOKENS, TONES, TYPE, type Accent } from '@/design-system/theme';

const TINTED_TYPES = ['org', 'center', 'regular'];

const PLAIN_BACK = { color: TOKENS.ink, background: TOKENS.card, borderColor: TOKENS.hairline };
const TINTED_BACK = { color: TOKENS.onBrand, background: 'rgba(255,255,255,0.18)' };

interface OnboardScaffoldProps {
  /** The page's place in a flow of several steps; 0 or absent outside a flow. */
  step?: number;
  total?: number;
  title?: string;
  /** May hold **bold** spans. */
  subtitle?: string;
  /** Replaces going back to the previous page. */
  onBack?: () => void;
  /** Stays at the bottom, under the scrolling content. */
  footer?: ReactNode;
  /** Colours the progress segments; the header follows the account. */
  accent?: Accent;
  /** Names the message at the end of the content, which is scrolled into view when it appears. */
  notice?: string | null;
  children?: ReactNode;
}

function Header({ text, onBack }: { text?: string; onBack?: () => void }) {
  const t = useT();
  const { back } = useNav();
  const { claims } = useAuth();
  const tinted = !claims.admin && TINTED_TYPES.includes(claims.type ?? '');

  return (
    <HStack
      gap={10}
      style={[styles.header, tinted && { backgroundColor: roleAccent(claims.type).fg }]}
    >
      <IconButton
        {...(tinted ? TINTED_BACK : PLAIN_BACK)}
        icon={IconChevronLeft}
        iconSize={16}
        label={t('Буцах')}
        hitSlop={6}
        onPress={onBack ?? back}
      />
      <Text numberOfLines={1} style={[styles.fill, tinted ? TYPE.appBarTitle : TYPE.screenTitle]}>
        {text}
      </Text>
    </HStack>
  );
}

function Progress({ step, total, color }: { step: number; total: number; color: string }) {
  return (
    <HStack gap={4} style={styles.progress}>
      {Array.from({ length: total }, (_, index) => (
        <View key={index} style={[styles.segment, index < step && { backgroundColor: color }]} />
      ))}
    </HStack>
  );
}

/** The footer's button can be pressed from anywhere, but its result appears below the fold. */
function useRevealEnd(notice: string | null | undefined) {
  const ref = useRef<ScrollView>(null);
  const revealed = useRef(notice);

  function onContentSizeChange() {
    if (notice && notice !== revealed.current) ref.current?.scrollToEnd();
    revealed.current = notice;
  }
  return { ref, onContentSizeChange };
}

/** The frame of the onboarding steps: address, documents, review, plan and payment. */
export function OnboardScaffold({
  step,
  total = 0,
  title,
  subtitle,
  onBack,
  footer,
  accent = TONES.coral,
  notice,
  children,
}: OnboardScaffoldProps) {
  const t = useT();
  const bottom = useBottomInset();
  const reveal = useRevealEnd(notice);
  const place = total ? `${step} / ${total}` : step;

  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <Header text={step ? `${t('Алхам')} ${place}` : title} onBack={onBack} />
      {step ? <Progress step={step} total={total} color={accent.fg} /> : null}
      <ScrollArea
        {...reveal}
        style={styles.fill}
        contentContainerStyle={[styles.content, { paddingTop: step ? 18 : 20 }]}
      >
        {title ? (
          <Text
            accessibilityRole="header"
            style={[styles.title, { marginBottom: subtitle ? 6 : 18 }]}
          >
            {title}
          </Text>
        ) : null}
        {subtitle ? <RichText style={styles.subtitle}>{subtitle}</RichText> : null}
        {children}
      </ScrollArea>
      {footer ? <View style={styles.footer}>{footer}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: TOKENS.bg },
  fill: { flex: 1 },
  header: { minHeight: 52, paddingTop: 6, paddingHorizontal: 12, paddingBottom: 8 },
  progress: { paddingTop: 14, paddingHorizontal: 20 },
  segment: {
    flex: 1,
    height: 3,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.hairlineStrong,
  },
  content: { paddingHorizontal: 20, paddingBottom: 16 },
  title: font(22, '500', TOKENS.ink, { letterSpacing: -0.4 }),
  subtitle: { ...TYPE.proseLg, marginBottom: 20 },
  footer: {
    paddingTop: 12,
    paddingHorizontal: 20,
    paddingBottom: 28,
    borderTopWidth: 0.5,
    borderTopColor: TOKENS.hairline,
  },
});
