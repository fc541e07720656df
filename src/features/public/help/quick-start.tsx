/*
 * Draws one card for each entry of `QUICK_START`, with the role's sticker, name and numbered
 * steps. The role's accent colours both the steps and the button. The sign-up button depends on
 * the session and not on the role, so the cards show it together or not at all.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useUid } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card, CompactButton, HStack } from '@/design-system';
import { roleAccent, SP } from '@/design-system/theme';
import { NumberedList } from '@/features/public/numbered-list';
import { CardsSection } from '@/features/public/cards-section';
import { textStyles } from '@/features/public/text-styles';

import { QUICK_START } from './help-content';

/** The first steps of each kind of account, with a way to sign up for a visitor who has none. */
export function QuickStart() {
  const t = useT();
  const { go } = useNav();
  // Only undefined counts as signed out; any other value hides the buttons.
  const signedOut = useUid() === undefined;

  // The sticker is hidden from screen readers because the role's name stands right beside it.
  return (
    <CardsSection title="Хэрхэн эхлэх вэ?" sub="Өөртөө тохирохыг нь олж, алхмуудыг нь дагаарай.">
      {QUICK_START.map(({ roleKey, role, sub, Sticker, items, href }) => (
        <Card key={roleKey} style={styles.card}>
          <HStack gap={SP.md}>
            <View aria-hidden>
              <Sticker size={52} />
            </View>
            <View style={styles.texts}>
              <Text style={textStyles.cardTitle}>{t(role)}</Text>
              <Text style={textStyles.small}>{t(sub)}</Text>
            </View>
          </HStack>
          <NumberedList items={items} accent={roleAccent(roleKey)} />
          {signedOut ? (
            <CompactButton
              label={t('Бүртгүүлэх')}
              fill={roleAccent(roleKey).fg}
              onPress={() => go(href)}
            />
          ) : null}
        </Card>
      ))}
    </CardsSection>
  );
}

/**
 * `flex: 1` gives the texts the width that the sticker leaves, so a long subtitle wraps inside the
 * card.
 */
const styles = StyleSheet.create({
  card: { gap: 14 },
  texts: { flex: 1, gap: 2 },
});
