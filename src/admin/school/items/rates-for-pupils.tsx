import { StyleSheet, View } from 'react-native';

import { AdminBtn, useRowAction } from '@/admin/kit';
import { combineReads, isAnswered, type ReadStatus } from '@/core/backend/live';
import { formatRate } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import { useRowsMoved } from '@/core/use-rows-moved';
import { RowGuard, StatusPill, useToast } from '@/design-system';
import { SP } from '@/design-system/theme';
import { useCurrentRates } from '@/domain/materials/queries';
import type { ChildItem } from '@/domain/school/records';
import { MaterialIcon } from '@/widgets/materials/material-icon';

import { adminSetChildItemFromMaterial } from '../calls';
import { HeldGate } from '../held-rows';
import { GuidedCard } from '../section';
import { SummaryLine } from '../summary-line';
import { materialOffers, type MaterialOffer } from './item-rules';

const idOf = ({ material }: MaterialOffer) => material.matId;

interface RatesForPupilsProps {
  items: readonly ChildItem[];
  itemsRead: ReadStatus;
}

/** The materials of the rate card, each to be put into the pupils' list or taken out. */
export function RatesForPupils({ items, itemsRead }: RatesForPupilsProps) {
  const t = useT();
  const toast = useToast();
  const book = useCurrentRates();
  const read = combineReads(book, itemsRead);
  // Without the items, every material would read as not included.
  const offers = items.length > 0 || isAnswered(itemsRead) ? materialOffers(book, items) : [];
  const moved = useRowsMoved(offers.map(idOf));

  const switching = useRowAction({
    list: { rows: offers, ...read },
    idOf,
    async act({ material, included }) {
      await adminSetChildItemFromMaterial({ materialId: material.matId, include: !included });
      toast.success(t(included ? 'Сурагчаас хасагдлаа' : 'Сурагчид нэмэгдлээ'));
    },
    failed: 'Алдаа гарлаа.',
  });

  return (
    <GuidedCard
      title={t('Ханшаас сонгох')}
      text={t(
        'Ханшийн бүх материал сурагчид автоматаар нээгдэнэ — шинээр нэмсэн ч. Нэр, стикер, үнэ нь ханшаас ирнэ. Сурагчаас авахгүй материалыг «Хасах» дарна.',
      )}
    >
      <HeldGate read={read} held={offers.length > 0}>
        <RowGuard role="list" moved={moved} style={styles.rows}>
          {offers.map((offer, index) => (
            <OfferRow
              key={idOf(offer)}
              offer={offer}
              index={index}
              pending={switching.isBusy(offer)}
              onPress={() => switching.run(offer)}
            />
          ))}
        </RowGuard>
      </HeldGate>
    </GuidedCard>
  );
}

interface OfferRowProps {
  offer: MaterialOffer;
  index: number;
  pending: boolean;
  onPress: () => void;
}

function OfferRow({
  offer: { material, rate, included, open },
  index,
  pending,
  onPress,
}: OfferRowProps) {
  const t = useT();

  return (
    <View role="listitem">
      <SummaryLine
        art={<MaterialIcon material={material} index={index} size={32} />}
        title={material.name}
        titleLines={1}
        details={[rate ? formatRate(material, rate) : t('Ханш тогтоогоогүй')]}
      >
        {included ? (
          <StatusPill tone={open ? 'green' : 'neutral'} style={styles.pill}>
            {t(open ? 'Нээлттэй' : 'Түр хаалттай')}
          </StatusPill>
        ) : null}
        <AdminBtn
          tone={included ? 'ghost' : 'coral'}
          size="sm"
          disabled={pending || (!included && !rate)}
          onPress={onPress}
        >
          {t(included ? 'Хасах' : 'Нэмэх')}
        </AdminBtn>
      </SummaryLine>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: SP.md },
  pill: { alignSelf: 'center' },
});
