import { StyleSheet, Text } from 'react-native';

import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { Card, IconQr, InlineNote, PrimaryButton } from '@/design-system';
import { PUPIL_ACCENT, TOKENS, TYPE } from '@/design-system/theme';
import { priceLabel } from '@/domain/school/items';
import type { ChildItem } from '@/domain/school/records';
import { RateRow } from '@/widgets/materials/rate-row';
import { ItemArt } from '@/widgets/school/item-art';
import { schoolStyles } from '@/widgets/school/styles';

import { GroupHead } from '../group-head';
import { RecyclablesCard } from '../recyclables-card';
import type { Catalogue } from '../use-catalogue';
import { AddButton } from './add-button';
import { DevicePicker } from './device-picker';
import { LineRow } from './line-row';
import { QtyStepper } from './qty-stepper';
import { chosenLines, quantityOf, stepQty } from './quantities';
import type { RequestFlow } from './use-handin-request';

interface RequestEditorProps {
  flow: RequestFlow;
  catalogue: Catalogue;
}

/** First what was brought, then how much of it. */
export function RequestEditor({ flow, catalogue }: RequestEditorProps) {
  const t = useT();
  const lines = chosenLines(flow.quantities, catalogue.items, catalogue.tree);
  const hasLines = lines.length > 0;

  return (
    <>
      {flow.replacing ? (
        <InlineNote tone="warn">
          {t('Засаад «QR үүсгэх» дарвал өмнөх QR хүчингүй болно.')}
        </InlineNote>
      ) : null}
      <GroupHead
        title={t('1. Юу авчирсан бэ?')}
        hint={t('Авчирсан зүйлийнхээ ＋ товчийг дарна уу.')}
      />
      <Choices flow={flow} catalogue={catalogue} />

      <GroupHead
        title={t('2. Хэдийг авчирсан бэ?')}
        hint={hasLines ? undefined : t('Дээрээс ＋ дарж сонгоно уу.')}
      />
      {hasLines ? (
        <Card flush>
          {lines.map((line, index) => (
            <LineRow
              key={line.itemId}
              line={line}
              index={index}
              catalogue={catalogue}
              below={
                <QtyStepper
                  label={line.name}
                  unit={line.unit}
                  qty={flow.quantities.get(line.itemId) ?? ''}
                  onChange={(text) => flow.changeQuantity(line.itemId, () => text)}
                />
              }
            />
          ))}
        </Card>
      ) : null}

      <InlineNote>{flow.error}</InlineNote>
      <PrimaryButton
        accent={PUPIL_ACCENT.fg}
        leadingIcon={<IconQr size={18} color={TOKENS.onBrand} />}
        busy={flow.busy}
        disabled={!hasLines}
        onPress={() => flow.create(lines)}
      >
        {t('QR үүсгэх')}
      </PrimaryButton>
      <Text style={[schoolStyles.detail, schoolStyles.centred]}>
        {t('Мөнгийг бүртгэгч жигнэж, тоолоод тогтооно.')}
      </Text>
    </>
  );
}

function Choices({ flow: { quantities, changeQuantity }, catalogue }: RequestEditorProps) {
  const t = useT();
  const { tree, hasEWaste, categories, electronics } = catalogue;
  const add = (itemId: string, unit: string) =>
    changeQuantity(itemId, (text) => stepQty(text, unit, 1));

  const itemRow = (item: ChildItem, index: number, note?: string) => (
    <RateRow
      key={item.itemId}
      first={index === 0}
      art={<ItemArt item={item} index={index} />}
      name={item.name}
      sub={dotted(priceLabel(item), note)}
      right={
        <AddButton
          label={item.name}
          count={quantityOf(quantities, item.itemId)}
          onPress={() => add(item.itemId, item.unit)}
        />
      }
    />
  );

  return (
    <>
      {hasEWaste ? <Text style={styles.group}>{t('Электрон хог хаягдал')}</Text> : null}
      {categories.length > 0 ? (
        <DevicePicker tree={tree} quantities={quantities} onAdd={add} />
      ) : null}
      {electronics.length > 0 ? (
        <Card flush>{electronics.map((item, index) => itemRow(item, index))}</Card>
      ) : null}
      <Text style={styles.group}>{t('Дахивар')}</Text>
      <RecyclablesCard
        catalogue={catalogue}
        renderItem={(item, index) => itemRow(item, index, item.note)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  group: { ...TYPE.strongXs, color: TOKENS.inkMuted },
});
