import { StyleSheet, Text } from 'react-native';

import { useAuth } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card, EmptyState, IconMapPin } from '@/design-system';
import { TOKENS, TYPE } from '@/design-system/theme';
import { ADDRESS_OWNERS } from '@/domain/addresses/owners';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';

import { AddressSection } from './address-section';

/** Where each kind of account keeps the addresses that its orders and pickups start from. */
export function AddressScreen() {
  const t = useT();
  const { back } = useNav();

  return (
    <Page title={t('Үндсэн хаяг')} onBack={back}>
      <FrameScroll contentStyle={styles.body}>
        <Addresses />
      </FrameScroll>
    </Page>
  );
}

function Addresses() {
  const t = useT();
  const { claims } = useAuth();
  const hasWork = ADDRESS_OWNERS.work.some((type) => type === claims.type);
  const hasPersonal = ADDRESS_OWNERS.personal.some((type) => type === claims.type);

  if (!hasWork && !hasPersonal) {
    return (
      <EmptyState
        icon={IconMapPin}
        title={t('Үндсэн хаяг шаардлагагүй')}
        body={t('Үндсэн хаяг зөвхөн байгууллага, дахивар нөөцийн цэгт хэрэгтэй.')}
      />
    );
  }

  return (
    <>
      <Text style={styles.intro}>
        {t('Үндсэн хаягаа шинэчилнэ үү. Захиалга, очиж авах үйлчилгээ энэ байршилд суурилна.')}
      </Text>
      {hasWork ? (
        <Card>
          <AddressSection kind="work" />
        </Card>
      ) : null}
      {claims.type === 'org' && (
        <Text style={TYPE.caption}>{t('Ажлын хаягийг 7 хоногт нэг удаа солих боломжтой.')}</Text>
      )}
      {hasPersonal ? (
        <Card>
          <AddressSection kind="personal" />
        </Card>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: 14, padding: 16 },
  intro: { ...TYPE.bodySm, color: TOKENS.inkMuted, lineHeight: 19 },
});
