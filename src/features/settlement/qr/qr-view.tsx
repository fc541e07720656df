import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useCountdown } from '@/core/use-countdown';
import {
  Card,
  Divider,
  Dot,
  HStack,
  IconRefresh,
  PrimaryButton,
  SecondaryButton,
} from '@/design-system';
import { CTR_ACCENT, RADIUS, SP, TOKENS, TONES, TYPE, type Accent } from '@/design-system/theme';
import { useMaterialMap } from '@/domain/materials/use-material-map';
import type { Settlement } from '@/domain/settlement/records';
import { hasSettlementStatus } from '@/domain/settlement/status';
import { Headline, SectionLabel } from '@/features/settlement/captions';
import { SettlementLine } from '@/features/settlement/settlement-line';
import { TotalStrip } from '@/features/settlement/total-strip';
import { ActionFrame } from '@/widgets/frames/action-frame';
import { MaterialIcon } from '@/widgets/materials/material-icon';

import { CodeCard } from './code-card';
import { qrState } from './qr-state';

interface QrViewProps {
  record: Settlement;
  restartHref?: string;
  onDone: () => void;
}

/** The code for the producer to scan, and what it stands for. */
export function QrView({ record, restartHref, onDone }: QrViewProps) {
  const t = useT();
  const secondsLeft = useCountdown(record.qrExpiresAt?.getTime());
  const { cover, needsRestart } = qrState(record, secondsLeft);

  return (
    <ActionFrame role="ctr" title={t('Тооцооны QR')} tabBar onBack={onDone}>
      <Headline
        title={t('Хэрэглэгч уншуулна уу')}
        text={t('Хэрэглэгч QR-г уншиж, дүнг баталгаажуулна')}
      />
      <CodeCard token={record.qrToken ?? ''} secondsLeft={secondsLeft} cover={cover} />
      {hasSettlementStatus(record, 'pending') ? (
        <StatusStrip tone={TONES.amber} text={t('Уншуулахыг хүлээж байна')} />
      ) : null}
      {hasSettlementStatus(record, 'locked') ? (
        <StatusStrip tone={TONES.blue} text={t('Хэрэглэгч шалгаж байна')} />
      ) : null}

      <SectionLabel>{t('Хүлээн авсан')}</SectionLabel>
      <ReceivedCard record={record} />

      <View style={styles.buttons}>
        {restartHref ? <RestartButton href={restartHref} primary={needsRestart} /> : null}
        <SecondaryButton onPress={onDone}>{t('Буцах')}</SecondaryButton>
      </View>
    </ActionFrame>
  );
}

function StatusStrip({ tone, text }: { tone: Accent; text: string }) {
  return (
    <HStack
      aria-live="polite"
      gap={SP.sm}
      justify="center"
      style={[styles.strip, { backgroundColor: tone.soft }]}
    >
      <Dot size={8} color={tone.fg} />
      <Text style={[TYPE.strongSm, { color: tone.fg }]}>{text}</Text>
    </HStack>
  );
}

function ReceivedCard({ record }: { record: Settlement }) {
  const t = useT();
  const { byId } = useMaterialMap();

  return (
    <Card flush>
      {record.items.map((item, index) => {
        const unlisted = { matId: item.materialId, name: item.materialName };
        const material = byId.get(item.materialId) ?? unlisted;
        return (
          <Fragment key={index}>
            {index > 0 ? <Divider /> : null}
            <SettlementLine
              item={item}
              mark={<MaterialIcon material={material} index={index} size={32} />}
              style={styles.line}
            />
          </Fragment>
        );
      })}
      <TotalStrip label={t('Нийт')} totalMnt={record.totalMnt} />
    </Card>
  );
}

function RestartButton({ href, primary }: { href: string; primary: boolean }) {
  const t = useT();
  const { go } = useNav();
  const button = {
    children: t('Дахин эхлүүлэх'),
    leadingIcon: <IconRefresh size={17} color={primary ? TOKENS.onBrand : TOKENS.ink} />,
    onPress: () => go(href, { replace: true }),
  };
  return primary ? (
    <PrimaryButton accent={CTR_ACCENT.fg} {...button} />
  ) : (
    <SecondaryButton {...button} />
  );
}

const styles = StyleSheet.create({
  strip: { padding: SP.md, borderRadius: RADIUS.md },
  line: { paddingHorizontal: 14 },
  buttons: { gap: SP.sm, marginVertical: SP.sm },
});
