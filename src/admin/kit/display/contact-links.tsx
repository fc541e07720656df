import { StyleSheet, Text } from 'react-native';

import { dial, writeMail } from '@/core/device/open-url';
import { HStack, Tap } from '@/design-system';
import { SP } from '@/design-system/theme';

import { TEXT } from '../text';

/** A sender's phone and e-mail as stored, each a link that cannot carry more than that. */
export function ContactLinks({ phone, email }: { phone?: string; email?: string }) {
  if (!phone && !email) return null;

  return (
    <HStack wrap style={styles.row}>
      {phone ? <Link text={phone} open={dial} /> : null}
      {email ? <Link text={email} open={writeMail} /> : null}
    </HStack>
  );
}

function Link({ text, open }: { text: string; open: (text: string) => void }) {
  return (
    <Tap accessibilityRole="link" hitSlop={6} onPress={() => open(text)} style={styles.link}>
      <Text style={TEXT.link}>{text}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { columnGap: SP.lg },
  link: { flexShrink: 1, paddingVertical: SP.xs },
});
