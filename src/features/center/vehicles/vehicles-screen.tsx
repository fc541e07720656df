import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useAuth } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { AddRowButton, Card, EmptyState, ErrorNote, IconTruck, Loader } from '@/design-system';
import { CTR_ACCENT, SP, TYPE } from '@/design-system/theme';
import { useMyVehicles } from '@/domain/fleet/queries';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';

import { VehicleForm } from './vehicle-form';
import { VehicleList } from './vehicle-list';

/** The vehicles with which a buying point collects. */
export function VehiclesScreen() {
  const t = useT();
  const { back } = useNav();

  return (
    <Page title={t('Машинууд')} onBack={() => back()}>
      <FrameScroll contentStyle={styles.body}>
        <ForCenters />
      </FrameScroll>
    </Page>
  );
}

function ForCenters() {
  const t = useT();
  const { claims } = useAuth();

  if (claims.type === 'center') return <VehiclesManager />;
  return (
    <EmptyState
      icon={IconTruck}
      accent={CTR_ACCENT}
      title={t('Тээврийн хэрэгсэл шаардлагагүй')}
      body={t('Тээврийн хэрэгсэл зөвхөн дахивар нөөцийн цэгт хэрэгтэй.')}
    />
  );
}

function VehiclesManager() {
  const t = useT();
  const { vehicles, loading, error } = useMyVehicles();
  const [adding, setAdding] = useState(false);

  return (
    <>
      <Text style={TYPE.prose}>
        {t(
          'Дахивар цуглуулах тээврийн хэрэгслээ бүртгээрэй. Маршрут төлөвлөхөд ашиглагдана. Жолооч, эзэмшигчийн утсыг бичвэл замд асуудал гарахад шууд залгаж болно.',
        )}
      </Text>
      {error ? <ErrorNote>{t('Тээврийн хэрэгсэл ачааллахад алдаа гарлаа.')}</ErrorNote> : null}
      {loading ? <Loader /> : null}
      {vehicles.length > 0 ? <VehicleList vehicles={vehicles} /> : null}
      {!loading && !error && vehicles.length === 0 ? (
        <Card style={styles.empty}>
          <Text style={TYPE.headingSm}>{t('Тээврийн хэрэгсэл алга')}</Text>
          <Text style={TYPE.prose}>
            {t('Маршрут төлөвлөхийн тулд дор хаяж нэг тээврийн хэрэгсэл нэмнэ үү.')}
          </Text>
        </Card>
      ) : null}
      {adding ? (
        <Card>
          <VehicleForm onClose={() => setAdding(false)} />
        </Card>
      ) : (
        <AddRowButton
          label={t('Тээврийн хэрэгсэл нэмэх')}
          color={CTR_ACCENT.fg}
          onPress={() => setAdding(true)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: SP.md, padding: SP.lg, paddingBottom: SP.xxl },
  empty: { gap: SP.xs },
});
