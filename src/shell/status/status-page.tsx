import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useT } from '@/core/language/use-t';
import { IconBadge, Logo, Tap, TextLink, type IconComponent } from '@/design-system';
import { font, MAX_W, RADIUS, TOKENS, TYPE } from '@/design-system/theme';

interface StatusPageProps {
  icon: IconComponent;
  title: string;
  body: string;
  /** A web address, shown under the body. */
  address?: string;
  action: string;
  onAction: () => void;
  /** Adds the log-out link under the main button. */
  onLogOut?: () => void;
}

/** A page that says why there is nothing here, and offers one way on. Texts come translated. */
export function StatusPage({
  icon,
  title,
  body,
  address,
  action,
  onAction,
  onLogOut,
}: StatusPageProps) {
  const t = useT();

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <View style={styles.header}>
        <Logo size={30} />
        <Text style={styles.name}>Velmora</Text>
      </View>
      <View style={styles.message}>
        <IconBadge icon={icon} size={84} iconSize={34} radius={28} />
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.body}>{body}</Text>
        {address ? <Text style={styles.address}>{address}</Text> : null}
      </View>
      <Tap pressedOpacity={0.85} onPress={onAction} style={styles.button}>
        <Text style={styles.buttonLabel}>{action}</Text>
      </Tap>
      {onLogOut ? (
        <TextLink
          label={t('Гарах')}
          color={TOKENS.inkMuted}
          weight="400"
          onPress={onLogOut}
          style={styles.logOut}
        />
      ) : null}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: MAX_W.form,
    padding: 24,
    paddingTop: 16,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { ...TYPE.headingLg, letterSpacing: -0.3 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  title: { ...TYPE.titleLg, textAlign: 'center' },
  body: font(15, '400', TOKENS.inkMuted, {
    lineHeight: 23,
    letterSpacing: -0.1,
    textAlign: 'center',
  }),
  address: { ...TYPE.mediumLg, color: TOKENS.coral, textAlign: 'center' },
  button: {
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.lg,
    backgroundColor: TOKENS.ink,
  },
  buttonLabel: { ...TYPE.headingLg, color: TOKENS.onBrand, letterSpacing: -0.2 },
  logOut: { alignSelf: 'center', marginTop: 14 },
});
