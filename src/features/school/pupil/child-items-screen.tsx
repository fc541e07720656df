import { Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { href } from '@/core/outside-text';
import { Card, SeeAllLink } from '@/design-system';
import { PUPIL_ACCENT } from '@/design-system/theme';
import { priceLabel } from '@/domain/school/items';
import type { ChildItem } from '@/domain/school/records';
import { DeviceCategoryGrid } from '@/widgets/devices/device-category-grid';
import { RateRow, RateValue } from '@/widgets/materials/rate-row';
import { ItemArt } from '@/widgets/school/item-art';
import { schoolStyles } from '@/widgets/school/styles';

import { TitledCard } from '../titled-card';
import { InnerScreen } from '../inner-screen';
import { GroupHead } from './group-head';
import { RecyclablesCard } from './recyclables-card';
import { useCatalogue, type Catalogue } from './use-catalogue';

const itemRow = (item: ChildItem, index: number) => (
  <RateRow
    key={item.itemId}
    first={index === 0}
    art={<ItemArt item={item} index={index} />}
    name={item.name}
    sub={item.note}
    right={<RateValue>{priceLabel(item)}</RateValue>}
  />
);

/** What can be handed in at school, for how much, and how. */
export function ChildItemsScreen() {
  const t = useT();
  const catalogue = useCatalogue();

  return (
    <InnerScreen role="child" title={t('Юу тушаах вэ')}>
      <Text style={schoolStyles.text}>
        {t(
          'Доорх зүйлсийг сургууль дээр хүлээн авч, мөнгийг нь газар дээр нь бэлнээр өгнө. Үнэ нь эд зүйлийн байдлаас хамаарч өөр байж болно.',
        )}
      </Text>
      {catalogue.hasEWaste ? <EWaste {...catalogue} /> : null}
      <GroupHead title={t('Дахивар')} hint={t('Сургууль дээр жигнэж, тоолж авна.')} />
      <RecyclablesCard catalogue={catalogue} renderItem={itemRow} />
      <TitledCard title={t('Хэрхэн тушаах вэ')}>
        <Text style={schoolStyles.text}>{t('1. Дахивраа сургууль дээрээ авчирна.')}</Text>
        <Text style={schoolStyles.text}>{t('2. Миний QR кодоо үзүүлнэ.')}</Text>
        <Text style={schoolStyles.text}>
          {t('3. Ажилтан жигнэж тоолоод мөнгийг бэлнээр өгнө.')}
        </Text>
        <Text style={schoolStyles.text}>
          {t('4. Тушаалт болон оноо тань апп дээр шууд бүртгэгдэнэ.')}
        </Text>
      </TitledCard>
    </InnerScreen>
  );
}

function EWaste({ categories, electronics }: Catalogue) {
  const t = useT();
  const { go } = useNav();
  const openGuide = (node?: string) => go(href('/devices', { node }));
  const hasCategories = categories.length > 0;

  return (
    <>
      <GroupHead
        title={t('Электрон хог хаягдал')}
        hint={t(
          'Жишиг үнэ. Бодит үнийг хэрэгслийг харж тогтооно. Төрлөө дарж дэлгэрэнгүй харна уу.',
        )}
        action={
          hasCategories ? (
            <SeeAllLink label={t('Бүгд')} accent={PUPIL_ACCENT.fg} onPress={() => openGuide()} />
          ) : null
        }
      />
      {hasCategories ? <DeviceCategoryGrid nodes={categories} onOpen={openGuide} /> : null}
      {electronics.length > 0 ? <Card flush>{electronics.map(itemRow)}</Card> : null}
    </>
  );
}
