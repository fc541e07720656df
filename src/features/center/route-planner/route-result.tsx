import { StyleSheet, View } from 'react-native';

import { fmtMnt, groupDigits, MINUS } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Divider, InfoRow, InlineNote, Tap } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';
import { formatDuration } from '@/domain/fleet/route-totals';

import { InfoBanner } from './info-banner';
import { routeBalance } from './route-figures';
import type { OptimizedRoute } from './use-route-actions';

interface RouteResultProps {
  result: OptimizedRoute;
  costPerKmMnt: number | undefined;
  /** Undefined until it is known; what the drive leaves of it waits with it. */
  valueMnt: number | undefined;
}

/** An optimisation's time, distance and cost, with warnings if it is approximate or incomplete. */
export function RouteResult({ result, costPerKmMnt, valueMnt }: RouteResultProps) {
  const t = useT();
  const { go } = useNav();
  const { totalDistanceKm: km, totalDurationMin, fallback, omittedCount } = result;

  return (
    <>
      <InfoBanner tone="green">
        {`${t('Маршрутын нийт хугацаа')}: ~${formatDuration(totalDurationMin)} · ${km} км`}
      </InfoBanner>
      {costPerKmMnt === undefined ? (
        <Tap onPress={() => go('/profile/vehicles')}>
          <InlineNote tone="info">
            {t('Машиндаа 1 км-ийн зардлаа бичвэл энэ зам хэд гарах, хэд үлдэхийг тооцож харуулна.')}
          </InlineNote>
        </Tap>
      ) : null}
      {costPerKmMnt !== undefined && valueMnt !== undefined ? (
        <MoneyRows km={km} costPerKmMnt={costPerKmMnt} valueMnt={valueMnt} />
      ) : null}
      {fallback ? (
        <InfoBanner tone="amber">
          {t('Замын мэдээлэл олдсонгүй — ойролцоо дарааллаар, шулуун зайгаар тооцоолов.')}
        </InfoBanner>
      ) : null}
      {omittedCount ? (
        <InfoBanner tone="amber">
          {`${omittedCount} ${t('зогсоол багтсангүй — нэг маршрутад дээд тал нь 23 зогсоол оруулна.')}`}
        </InfoBanner>
      ) : null}
    </>
  );
}

interface MoneyRowsProps {
  km: number;
  costPerKmMnt: number;
  valueMnt: number;
}

function MoneyRows({ km, costPerKmMnt, valueMnt }: MoneyRowsProps) {
  const t = useT();
  const { costMnt, leftMnt } = routeBalance(km, costPerKmMnt, valueMnt);

  return (
    <View>
      <InfoRow
        label={`${t('Замын зардал')} · ${km} ${t('км')} × ${groupDigits(costPerKmMnt)}₮`}
        value={`${MINUS} ${fmtMnt(costMnt)}`}
        color={TOKENS.inkMuted}
      />
      <InfoRow label={t('Дахиврын үнэлэмж')} value={fmtMnt(valueMnt)} color={TOKENS.inkMuted} />
      <Divider style={styles.rule} />
      <InfoRow label={t('Үлдэх боломжит дүн')} value={fmtMnt(leftMnt)} strong />
    </View>
  );
}

const styles = StyleSheet.create({
  rule: { marginVertical: SP.xs },
});
