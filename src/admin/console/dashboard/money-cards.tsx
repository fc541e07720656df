import { StyleSheet, Text, View } from 'react-native';

import { TEXT } from '@/admin/kit';
import { fmtMntCompact } from '@/admin/kit/format/money';
import type { Fetched } from '@/core/backend/use-fetched';
import { fmtMnt, groupDigits } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import {
  HStack,
  IconArrowDown,
  IconArrowUp,
  IconRecycle,
  IconTrendingUp,
  type IconComponent,
} from '@/design-system';
import { SP, TOKENS, TYPE } from '@/design-system/theme';

import { MoneyBar } from './money-bar';
import { CardGate, FigureCard } from './panels';
import type { MoneyFlow } from './queries';
import type { CollectedTotals } from './records';

export function MoneyFlowCard({ read }: { read: Fetched<MoneyFlow> }) {
  const t = useT();

  return (
    <FigureCard title={t('Мөнгөн урсгал')} icon={IconTrendingUp}>
      <CardGate read={read}>{read.data ? <Flow {...read.data} /> : null}</CardGate>
    </FigureCard>
  );
}

function Flow({ inboundMnt, outboundMnt }: MoneyFlow) {
  const t = useT();
  const netMnt = inboundMnt - outboundMnt;

  return (
    <>
      <HStack gap={SP.md} align="flex-end">
        <Figure
          icon={IconArrowDown}
          label={t('Платформ орлого')}
          value={fmtMntCompact(inboundMnt)}
          color={TOKENS.green}
        />
        <Figure
          icon={IconArrowUp}
          label={t('Олгосон төлбөр')}
          value={fmtMntCompact(outboundMnt)}
          color={TOKENS.coral}
        />
      </HStack>
      <MoneyBar inbound={inboundMnt} outbound={outboundMnt} />
      <Text style={TEXT.label}>
        {t('Цэвэр шимтгэл')}:{' '}
        <Text style={[TEXT.amount, { color: netMnt < 0 ? TOKENS.red : TOKENS.green }]}>
          {fmtMnt(netMnt)}
        </Text>
      </Text>
    </>
  );
}

export function CollectedCard({ read }: { read: Fetched<CollectedTotals> }) {
  const t = useT();
  const { data } = read;

  return (
    <FigureCard title={t('Нийт цугларсан')} icon={IconRecycle}>
      <CardGate read={read}>
        {data ? (
          <HStack wrap gap={SP.md} align="flex-end">
            <Figure label={t('Хог хаягдал')} value={`${groupDigits(data.totalKg)} кг`} />
            <Figure
              label={t('Иргэдэд олгосон')}
              value={fmtMnt(data.totalPaidMnt)}
              color={TOKENS.green}
            />
          </HStack>
        ) : null}
      </CardGate>
    </FigureCard>
  );
}

interface FigureProps {
  label: string;
  value: string;
  color?: string;
  icon?: IconComponent;
}

function Figure({ label, value, color = TOKENS.ink, icon: Glyph }: FigureProps) {
  return (
    <View role="group" aria-label={label} style={styles.figure}>
      <HStack gap={SP.xs}>
        {Glyph ? <Glyph size={13} color={color} /> : null}
        <Text style={[TEXT.label, styles.label]}>{label}</Text>
      </HStack>
      <Text style={[TYPE.titleSm, { color }]}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // A long total takes a line of its own rather than breaking in two.
  figure: { flexGrow: 1, flexShrink: 1, minWidth: '45%', gap: 2 },
  label: { flexShrink: 1 },
});
