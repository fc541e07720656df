import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { SP, TYPE } from '@/design-system/theme';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';

import { BankAccountsManager } from './bank-accounts-manager';

/** Where an account says which bank account its payouts go to. */
export function BanksPage() {
  const t = useT();
  const { back } = useNav();

  return (
    <Page title={t('Банкны данс')} onBack={back}>
      <FrameScroll contentStyle={styles.content}>
        <Text style={TYPE.prose}>
          {t('Долоо хоног бүрийн төлбөр таны үндсэн данс руу шилжинэ.')}
        </Text>
        <BankAccountsManager />
      </FrameScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14, padding: SP.xl, paddingTop: SP.lg },
});
