import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import {
  ACard,
  AdminBtn,
  AdminListScreen,
  AppBarAction,
  CardLoader,
  EmptyNote,
  OptionChips,
  TEXT,
  useSearch,
} from '@/admin/kit';
import { errorMessage } from '@/core/backend/error-message';
import { copyText } from '@/core/device/clipboard';
import { useT } from '@/core/language/use-t';
import {
  ErrorNote,
  HStack,
  IconLock,
  IconMail,
  IconRefresh,
  NoteBlock,
  useToast,
} from '@/design-system';
import { SP } from '@/design-system/theme';

import { DeliveryCard } from './delivery-card';
import {
  deliveriesAsText,
  fullAddress,
  OTP_OUTCOME_CHIPS,
  visibleRows,
  withOutcome,
  type OutcomeFilter,
} from './delivery-rules';
import { useDeliveries } from './use-deliveries';

export function OtpAdmin() {
  const t = useT();
  const toast = useToast();
  const search = useSearch(t('И-мэйлээр хайх… (бүтэн хаяг бичээд хайх)'));
  const [filter, setFilter] = useState<OutcomeFilter>('all');
  const { rows, lookupAddress, loading, error, reload } = useDeliveries();

  const typedAddress = fullAddress(search.value);
  const visible = rows && !loading ? visibleRows(rows, filter, search.query) : [];
  const countOf = (outcome: OutcomeFilter) => (rows ? withOutcome(rows, outcome).length : '…');
  const failedCount = withOutcome(rows ?? [], 'failed').length;

  function showAll() {
    search.clear();
    reload();
  }

  function copyVisible() {
    copyText(deliveriesAsText(visible)).then(
      () => toast.success(t('Хуулагдлаа')),
      // If the clipboard refuses, no toast is shown.
      () => {},
    );
  }

  function placeholder() {
    if (loading) return <CardLoader />;
    if (!rows) return null;
    return (
      <EmptyNote>
        {rows.length === 0
          ? t('Одоогоор бүртгэл алга. Хэн нэгэн код хүсмэгц энд гарч ирнэ.')
          : t('Энэ шүүлтэд тохирох хүсэлт алга.')}
      </EmptyNote>
    );
  }

  return (
    <AdminListScreen
      title={t('OTP бүртгэл')}
      subtitle={t('Баталгаажуулах код хэнд, хэзээ илгээсэн')}
      search={{ ...search, onSubmit: () => reload(typedAddress) }}
      actions={
        <AppBarAction
          icon={IconRefresh}
          label={t('Дахин ачаалах')}
          onPress={() => reload(lookupAddress)}
        />
      }
      header={
        <>
          <NoteBlock icon={IconLock}>
            {t(
              '6 оронтой код энд **харагдахгүй** — код өгөгдлийн санд хэзээ ч задгайгаар хадгалагддаггүй, зөвхөн эргэж тайлагдахгүй hash үлддэг. Энэ бүртгэл нь бид илгээсэн үү, SMTP юу гэсэн бэ гэдгийг хариулна.',
            )}
          </NoteBlock>
          {error ? <ErrorNote>{errorMessage(error, 'Ачаалахад алдаа гарлаа.')}</ErrorNote> : null}
          {failedCount > 0 ? (
            <ErrorNote>
              {`**${failedCount}** / ${countOf('all')} — ${t('код илгээгдээгүй. Мөр бүрийн алдааны тайлбарыг доор харна уу.')}`}
            </ErrorNote>
          ) : null}
          <OptionChips
            options={OTP_OUTCOME_CHIPS}
            value={filter}
            onChange={setFilter}
            countOf={countOf}
          />
          {lookupAddress ? <LookupCard address={lookupAddress} onShowAll={showAll} /> : null}
          {typedAddress && !lookupAddress ? (
            <NoteBlock icon={IconMail}>
              {t(
                'Бүтэн и-мэйл хаяг бичсэн байна — гар дээрх хайх товчийг дарвал сүүлийн 150 мөрөөс цааш, бүх түүхээс энэ хаягаар хайна.',
              )}
            </NoteBlock>
          ) : null}
        </>
      }
      separate
      rows={visible}
      keyOf={({ id }) => id}
      renderRow={(delivery) => <DeliveryCard delivery={delivery} />}
      empty={placeholder()}
      footer={
        !loading && rows?.length ? (
          <HStack gap={SP.md}>
            <Text style={[TEXT.hint, styles.retention]}>
              {t('Бүртгэл 30 хоног хадгалагдаад автоматаар устдаг.')}
            </Text>
            <AdminBtn tone="ghost" size="sm" onPress={copyVisible}>
              {t('Харагдаж буйг хуулах')}
            </AdminBtn>
          </HStack>
        ) : null
      }
    />
  );
}

function LookupCard({ address, onShowAll }: { address: string; onShowAll: () => void }) {
  const t = useT();

  return (
    <ACard pad={14} style={styles.lookup}>
      <Text style={TEXT.label}>{t('Зөвхөн энэ хаягийн бүртгэлийг харуулж байна:')}</Text>
      <Text numberOfLines={1} style={TEXT.rowTitle}>
        {address}
      </Text>
      <AdminBtn tone="ghost" size="sm" onPress={onShowAll} style={styles.showAll}>
        {t('Бүгдийг харах')}
      </AdminBtn>
    </ACard>
  );
}

const styles = StyleSheet.create({
  retention: { flex: 1 },
  lookup: { gap: 6 },
  showAll: { alignSelf: 'flex-start' },
});
