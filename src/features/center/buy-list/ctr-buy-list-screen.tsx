import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Card, Divider, IconTag, Loaded, NoteBlock, PrimaryButton } from '@/design-system';
import { CTR_ACCENT } from '@/design-system/theme';
import { ActionFrame } from '@/widgets/frames/action-frame';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

import { MaterialPrices } from './material-prices';
import { choiceOf } from './selection';
import { useBuyList } from './use-buy-list';

/** The materials that a buying point buys, and its own prices for them. */
export function CtrBuyListScreen() {
  const t = useT();
  const { materials, rates, selection, loading, loadError, retry, saving, canSave, choose } =
    useBuyList();

  return (
    <ActionFrame
      role="ctr"
      title={t('Дахиврын ханш')}
      error={saving.error}
      actions={
        <PrimaryButton
          accent={CTR_ACCENT.fg}
          busy={saving.busy}
          busyLabel={t('Хадгалж байна…')}
          disabled={!canSave}
          onPress={saving.run}
        >
          {t('Хадгалах')}
        </PrimaryButton>
      }
    >
      <NoteBlock tone="green" icon={IconTag}>
        {t(
          'Худалдан авах материал бүрээ сонгож, нэгж үнээ оруулна уу. Энэ ханш нь төлбөр тооцоонд ашиглагдах бөгөөд бусад хэрэглэгчдэд харагдахгүй.',
        )}
      </NoteBlock>
      <Card style={styles.card}>
        <Loaded loading={loading} error={loadError} onRetry={retry} color={CTR_ACCENT.fg}>
          {selection ? (
            materials.map((material, index) => (
              <Fragment key={material.matId}>
                {index > 0 ? <Divider /> : null}
                <MaterialPrices
                  material={material}
                  index={index}
                  rate={rates[material.matId]}
                  choice={choiceOf(selection, material.matId)}
                  onChange={choose}
                />
              </Fragment>
            ))
          ) : (
            <ShellEmptyState text={t('Материал алга')} />
          )}
        </Loaded>
      </Card>
    </ActionFrame>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
});
