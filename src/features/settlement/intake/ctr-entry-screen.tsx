import { Fragment } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useAction } from '@/core/use-action';
import { Card, Divider, IconQr, InlineNote, Loaded, PrimaryButton } from '@/design-system';
import { CTR_ACCENT, RADIUS, SP, TOKENS } from '@/design-system/theme';
import { useCenterPrices } from '@/domain/orders/use-center-prices';
import {
  generateDropoffQr,
  generateVerificationQr,
  type SettlementIntake,
} from '@/domain/settlement/calls';
import { pickupQrHref, walkinQrHref } from '@/domain/settlement/links';
import { SectionLabel } from '@/features/settlement/captions';
import { TotalStrip } from '@/features/settlement/total-strip';
import { ActionFrame } from '@/widgets/frames/action-frame';

import { HouseholdStrip } from './household-strip';
import { estimateMnt, toIntake } from './intake-lines';
import { IntakeMaterialRow } from './intake-material-row';
import { PhotoBlock } from './photo-block';
import { useIntakeLines } from './use-intake-lines';

interface CtrEntryScreenProps {
  orderId?: string;
  /** Makes the intake a walk-in's, whatever `orderId` says. */
  userUid?: string;
  userName?: string;
  userPhone?: string;
}

/** Creates the settlement, and returns the path of its QR screen. */
async function raiseSettlement(
  { orderId = '', userUid }: CtrEntryScreenProps,
  intake: SettlementIntake,
): Promise<string> {
  return userUid
    ? walkinQrHref((await generateDropoffQr({ userUid, ...intake })).verifId)
    : pickupQrHref(orderId, (await generateVerificationQr({ orderId, ...intake })).verifId);
}

/** The buying point records what it takes in: a quantity and an evidence photo per material. */
export function CtrEntryScreen(source: CtrEntryScreenProps) {
  const { orderId, userUid, userName, userPhone } = source;
  const t = useT();
  const { go } = useNav();
  const { prices, ...read } = useCenterPrices();
  const { lines, prefilling, edit } = useIntakeLines(
    prices?.materials ?? [],
    userUid ? undefined : orderId,
  );
  const selected = lines.filter((line) => line.on);
  // An uploading tile stays mounted but hidden, so that it can discard that upload after a retake.
  const withTiles = lines.filter((line) => line.on || line.photo.uploading);
  const intake = toIntake(selected);

  const submit = useAction(
    async (ready: SettlementIntake) => go(await raiseSettlement(source, ready), { replace: true }),
    'QR үүсгэхэд алдаа гарлаа.',
    { hold: true, once: true },
  );

  return (
    <ActionFrame
      role="ctr"
      title={t('Хүлээн авалт бүртгэх')}
      error={submit.error}
      actions={
        <PrimaryButton
          accent={CTR_ACCENT.fg}
          leadingIcon={<IconQr size={18} color={TOKENS.onBrand} />}
          busy={submit.busy}
          busyLabel={t('Үүсгэж байна…')}
          disabled={!intake}
          onPress={() => intake && submit.run(intake)}
        >
          {t('QR үүсгэх')}
        </PrimaryButton>
      }
    >
      {userUid ? <HouseholdStrip name={userName} phone={userPhone} /> : null}

      <SectionLabel>{t('Хүлээн авсан дахивар')}</SectionLabel>
      <Card style={styles.materials}>
        <Loaded {...read} onRetry={read.retry} color={CTR_ACCENT.fg}>
          {prices
            ? lines.map((line) => (
                <Fragment key={line.material.matId}>
                  {line.index > 0 ? <Divider /> : null}
                  <IntakeMaterialRow
                    line={line}
                    prices={prices}
                    onEdit={(change) => edit(line.material.matId, change)}
                  />
                </Fragment>
              ))
            : null}
        </Loaded>
      </Card>

      <SectionLabel>
        {t('Зураг (материал бүрд заавал)')} <Text style={styles.required}>*</Text>
      </SectionLabel>
      {selected.length === 0 ? (
        <InlineNote tone="info">{t('Материал сонгоод доор нь зургаа оруулна уу.')}</InlineNote>
      ) : null}
      {withTiles.map((line) => (
        <PhotoBlock
          key={line.material.matId}
          line={line}
          onChange={(photo) => edit(line.material.matId, { photo })}
          onError={submit.setError}
        />
      ))}

      <TotalStrip
        label={t('Нийт төлбөр')}
        totalMnt={prices && !prefilling ? estimateMnt(selected, prices) : undefined}
        style={styles.total}
      />
    </ActionFrame>
  );
}

const styles = StyleSheet.create({
  materials: { padding: 0 },
  required: { color: TOKENS.red },
  total: { marginTop: SP.xs, borderRadius: RADIUS.lg },
});
