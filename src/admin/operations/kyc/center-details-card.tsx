import { StyleSheet, Text } from 'react-native';

import { ACard, ReadGate, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { HStack, IconTruck, StatusPill } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';
import { useMaterialMap } from '@/domain/materials/use-material-map';

import type { KycApplication } from './queries';

interface CenterDetailsCardProps extends Pick<KycApplication, 'vehicles'> {
  materialIds: readonly string[];
}

/** What a buying point takes, and what it collects it with. */
export function CenterDetailsCard({ materialIds, vehicles }: CenterDetailsCardProps) {
  const t = useT();
  const { matName } = useMaterialMap();

  return (
    <ACard pad={SP.lg} style={styles.card}>
      <Text style={TEXT.labelStrong}>{t('Хүлээн авах материал')}</Text>
      {materialIds.length > 0 ? (
        <HStack wrap gap={6}>
          {materialIds.map((id) => (
            <StatusPill key={id} tone="blue">
              {matName(id)}
            </StatusPill>
          ))}
        </HStack>
      ) : (
        <Text style={TEXT.prose}>{t('Сонгоогүй')}</Text>
      )}

      <Text style={[TEXT.labelStrong, styles.second]}>{t('Тээврийн хэрэгсэл')}</Text>
      <ReadGate read={vehicles}>
        {vehicles.rows.length === 0 ? <Text style={TEXT.prose}>{t('Бүртгээгүй')}</Text> : null}
        {vehicles.rows.map(({ vehicleId, plateNumber, capacityKg }) => (
          <HStack key={vehicleId} gap={SP.sm}>
            <IconTruck size={16} color={TOKENS.inkMuted} />
            <Text style={TEXT.rowTitle}>{plateNumber}</Text>
            {capacityKg ? <Text style={TEXT.label}>{`· ${capacityKg} кг`}</Text> : null}
          </HStack>
        ))}
      </ReadGate>
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.sm },
  second: { marginTop: SP.sm },
});
