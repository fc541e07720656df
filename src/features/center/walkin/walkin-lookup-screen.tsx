import { StyleSheet, Text, View } from 'react-native';

import { shareText } from '@/core/device/share';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import {
  Divider,
  ErrorNote,
  IconPhone,
  PrimaryButton,
  RichText,
  SearchField,
  SecondaryButton,
} from '@/design-system';
import { CTR_ACCENT, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import { settings } from '@/settings';
import { CtrShell } from '@/widgets/frames/shell';

import { ContractNotice } from './contract-notice';
import { ScanCard } from './scan-card';
import { useWalkinLookup } from './use-walkin-lookup';

const SIGN_UP_URL = `${settings.webSiteUrl}/signup/regular`;

/** The first step of a walk-in: finding the household's account by QR code or phone number. */
export function WalkinLookupScreen() {
  const t = useT();
  const { back } = useNav();
  const form = useWalkinLookup();
  const phoneLabel = t('Эсвэл иргэний утасны дугаар');

  return (
    <CtrShell
      showBack
      title={t('Цэг дээр ирсэн дахивар')}
      onBack={() => back('/ctr')}
      contentStyle={styles.content}
    >
      <ContractNotice />
      <Text style={TYPE.prose}>
        {t(
          'Цэг дээр тань дахивраа авчирсан иргэнийг QR-аар нь уншиж, эсвэл утасны дугаараар олж хүлээн авалтаа бүртгэнэ.',
        )}
      </Text>
      <ScanCard />
      <View style={styles.phone}>
        <Text style={TYPE.caption}>{phoneLabel}</Text>
        <SearchField
          large
          icon={IconPhone}
          aria-label={phoneLabel}
          placeholder="99XX XXXX"
          keyboardType="number-pad"
          value={form.phone}
          onChangeText={form.type}
          onSubmitEditing={form.submit}
          style={styles.field}
        />
      </View>
      <ErrorNote>{form.error}</ErrorNote>
      {form.notFound ? <NotRegistered /> : null}
      <Divider />
      <PrimaryButton
        accent={CTR_ACCENT.fg}
        busy={form.busy}
        busyLabel={t('Хайж байна…')}
        disabled={!form.valid}
        onPress={form.submit}
      >
        {t('Үргэлжлүүлэх')}
      </PrimaryButton>
    </CtrShell>
  );
}

function NotRegistered() {
  const t = useT();

  return (
    <View aria-live="polite" style={styles.panel}>
      <RichText style={styles.panelText}>
        {t(
          'Энэ дугаар бүртгэлгүй байна. Хэрэглэгч **Velmora** апп татаж, бүртгүүлэх шаардлагатай.',
        )}
      </RichText>
      <SecondaryButton
        size="sm"
        onPress={() => void shareText({ title: 'Velmora', message: SIGN_UP_URL, url: SIGN_UP_URL })}
      >
        {t('Бүртгэлийн холбоос хуваалцах')}
      </SecondaryButton>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: SP.lg, padding: SP.lg },
  phone: { gap: SP.sm },
  field: { backgroundColor: TOKENS.card },
  panel: { gap: SP.md, padding: 14, borderRadius: RADIUS.md, backgroundColor: TOKENS.amberSoft },
  panelText: { ...TYPE.bodySm, lineHeight: 19 },
});
