import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Card, Divider, InlineNote, Loaded } from '@/design-system';
import { ORG_ACCENT, SP } from '@/design-system/theme';
import { FormLabel } from '@/widgets/pickers/form-label';

import { OrderMaterialRow } from './order-material-row';
import { selectionOf } from './selections';
import type { MaterialSelections } from './use-material-selections';

interface MaterialsFieldProps {
  materials: MaterialSelections;
  showErrors: boolean;
}

/** The whole catalogue, to tick materials off and give their quantities. */
export function MaterialsField({ materials, showErrors }: MaterialsFieldProps) {
  const t = useT();
  const { catalogue, rates, loading, error, retry, selections, selected, change } = materials;

  return (
    <View>
      <FormLabel hint={t('Хэмжээ ойролцоо')}>{t('Материал')}</FormLabel>
      <Card style={styles.card}>
        <Loaded loading={loading} error={error} onRetry={retry} color={ORG_ACCENT.fg}>
          {catalogue.map((material, index) => (
            <Fragment key={material.matId}>
              {index > 0 ? <Divider /> : null}
              <OrderMaterialRow
                material={material}
                index={index}
                rate={rates[material.matId]}
                selection={selectionOf(selections, material.matId)}
                showErrors={showErrors}
                onChange={change}
              />
            </Fragment>
          ))}
        </Loaded>
      </Card>
      {showErrors && selected.length === 0 ? (
        <InlineNote style={styles.error}>
          {t('Энд хоосон байна — дор хаяж нэг материал сонгоно уу')}
        </InlineNote>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 2, paddingHorizontal: SP.md },
  error: { marginTop: 6 },
});
