import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { IconBadge, IconFileText } from '@/design-system';
import { SP, TONES, TYPE } from '@/design-system/theme';
import { AGREEMENT_TITLE } from '@/domain/membership/agreement';
import { useUnsignedAgreement } from '@/domain/membership/queries';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';

import { ContractSign } from './contract-sign';

/** Puts the signing card in place of a screen that an unsigned business may not use yet. */
export function ContractGuard({ children }: { children: ReactNode }) {
  const t = useT();
  const { back } = useNav();
  const role = useUnsignedAgreement();

  if (!role) return children;
  return (
    <Page title={t(AGREEMENT_TITLE)} onBack={back}>
      <FrameScroll contentStyle={styles.column}>
        <View style={styles.intro}>
          <IconBadge icon={IconFileText} accent={TONES.green} size={64} iconSize={28} />
          <Text style={styles.title}>{t(AGREEMENT_TITLE)}</Text>
          <Text style={styles.text}>
            {t('Үргэлжлүүлэхийн тулд гэрээний нөхцөлтэй танилцаж, зөвшөөрснөө баталгаажуулна уу.')}
          </Text>
        </View>
        <ContractSign role={role} />
      </FrameScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  column: { gap: SP.xl, padding: SP.xl },
  intro: { alignItems: 'center', gap: SP.sm },
  title: { ...TYPE.titleSm, marginTop: SP.xs, textAlign: 'center' },
  text: { ...TYPE.proseLg, maxWidth: 300, textAlign: 'center' },
});
