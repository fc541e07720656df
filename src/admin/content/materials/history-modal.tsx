import { StyleSheet, Text, View } from 'react-native';

import { AdminBtn, ButtonRow, CardLoader, EmptyNote, TEXT } from '@/admin/kit';
import { errorMessage } from '@/core/backend/error-message';
import { useT } from '@/core/language/use-t';
import { ErrorNote, HStack, IconClock, ScrollArea, StatusPill } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

import { MaterialModal } from './material-modal';
import { UnitPrice } from './prices';
import { useRateHistory } from './queries';
import { isCurrent, periodText, setterName } from './rate-rules';
import type { PricedMaterial } from './records';

interface HistoryModalProps {
  material: PricedMaterial;
  onClose: () => void;
}

/** Every price that a material has had. Mount it for each opening: it reads them once. */
export function HistoryModal({ material, onClose }: HistoryModalProps) {
  const t = useT();

  return (
    <MaterialModal
      icon={IconClock}
      title={t('Ханшийн түүх')}
      materialName={material.name}
      onClose={onClose}
    >
      <Cards material={material} />
      <ButtonRow>
        <AdminBtn tone="ghost" onPress={onClose}>
          {t('Хаах')}
        </AdminBtn>
      </ButtonRow>
    </MaterialModal>
  );
}

function Cards({ material }: Pick<HistoryModalProps, 'material'>) {
  const t = useT();
  const { rows: cards, loading, error } = useRateHistory(material.matId);

  if (error) {
    return <ErrorNote>{t(errorMessage(error, 'Ханшийн түүх ачаалахад алдаа гарлаа.'))}</ErrorNote>;
  }
  if (loading) return <CardLoader />;
  if (cards.length === 0) {
    return <EmptyNote>{t('Энэ материалын ханшийн өөрчлөлт бүртгэгдээгүй байна.')}</EmptyNote>;
  }

  return (
    <ScrollArea nestedScrollEnabled role="list" style={styles.list}>
      {cards.map((card) => (
        <View key={card.rateId} role="listitem" style={styles.card}>
          <HStack wrap gap={SP.sm}>
            <UnitPrice amount={card.pricePerUnitMnt} unit={material.unit} />
            {isCurrent(card) ? <StatusPill tone="green">{t('Одоогийн')}</StatusPill> : null}
          </HStack>
          <Text style={TEXT.label}>{periodText(card, t)}</Text>
          <Text style={TEXT.hint}>{`${t('Тогтоосон')}: ${setterName(card, t)}`}</Text>
        </View>
      ))}
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: 360 },
  card: { gap: 3, paddingVertical: 10, borderTopWidth: 0.5, borderTopColor: TOKENS.hairline },
});
