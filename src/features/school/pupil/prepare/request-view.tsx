import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useCountdown } from '@/core/use-countdown';
import {
  Card,
  IconBadge,
  IconQr,
  InlineNote,
  PrimaryButton,
  QrCode,
  SecondaryButton,
} from '@/design-system';
import { PUPIL_ACCENT, SP, TYPE } from '@/design-system/theme';
import type { HandinRequest } from '@/domain/school/calls';
import { shortUnit } from '@/domain/school/items';
import { RateValue } from '@/widgets/materials/rate-row';
import { schoolStyles } from '@/widgets/school/styles';

import type { Catalogue } from '../use-catalogue';
import { LineRow } from './line-row';
import type { RequestFlow } from './use-handin-request';

interface RequestViewProps {
  request: HandinRequest;
  flow: RequestFlow;
  catalogue: Catalogue;
}

/** The request's QR code for as long as a collector can read it, then the offer of a new one. */
export function RequestView({ request, flow, catalogue }: RequestViewProps) {
  const t = useT();
  const minutesLeft = Math.ceil(useCountdown(request.expiresAt) / 60);
  const expired = minutesLeft === 0;

  return (
    <>
      {expired ? <ExpiredCard /> : <CodeCard value={request.qrValue} minutesLeft={minutesLeft} />}
      <Card flush>
        {request.lines.map((line, index) => (
          <LineRow
            key={line.itemId}
            line={line}
            index={index}
            catalogue={catalogue}
            right={<RateValue>{`${line.qty} ${t(shortUnit(line.unit))}`}</RateValue>}
          />
        ))}
      </Card>
      <InlineNote>{flow.error}</InlineNote>
      {expired ? (
        <PrimaryButton
          accent={PUPIL_ACCENT.fg}
          busy={flow.busy}
          onPress={() => flow.create(request.lines)}
        >
          {t('Шинэ QR үүсгэх')}
        </PrimaryButton>
      ) : (
        <>
          <PrimaryButton
            accent={PUPIL_ACCENT.fg}
            disabled={flow.busy}
            onPress={() => flow.edit(request)}
          >
            {t('Тоог засах')}
          </PrimaryButton>
          <SecondaryButton tone="red" onPress={flow.cancel}>
            {t('QR-ээ цуцлах')}
          </SecondaryButton>
        </>
      )}
    </>
  );
}

function CodeCard({ value, minutesLeft }: { value: string; minutesLeft: number }) {
  const t = useT();
  return (
    <Card style={styles.card}>
      <Text style={[schoolStyles.title, schoolStyles.centred]}>
        {t('Энэ QR-ийг бүртгэгчид үзүүлнэ')}
      </Text>
      <Text style={[schoolStyles.text, schoolStyles.centred]}>
        {t('Бүртгэгч бодит тоо хэмжээ, төлөх мөнгийг шалгаад баталгаажуулна.')}
      </Text>
      <QrCode value={value} label={t('Бүртгэгчид үзүүлэх QR')} size={220} />
      <Text style={styles.validity}>
        {`${t('Хүчинтэй:')} ~${minutesLeft} ${t('минут', minutesLeft)}`}
      </Text>
    </Card>
  );
}

function ExpiredCard() {
  const t = useT();
  return (
    <Card style={styles.card}>
      <Text style={[schoolStyles.title, schoolStyles.centred]}>
        {t('Энэ QR-ийн хугацаа дууссан')}
      </Text>
      <Text style={[schoolStyles.text, schoolStyles.centred]}>
        {t('Хугацаа дууссан QR-ийг бүртгэгч уншиж чадахгүй. Шинэ QR үүсгэнэ үү.')}
      </Text>
      <IconBadge icon={IconQr} accent={PUPIL_ACCENT} size={88} style={styles.noCode} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: SP.sm, paddingVertical: SP.xl },
  validity: { ...TYPE.strongXs, color: PUPIL_ACCENT.fg },
  noCode: { marginVertical: SP.lg },
});
