import { useMemo } from 'react';
import { StyleSheet, Text, type ViewProps } from 'react-native';

import {
  ACard,
  AdminBtn,
  AdminField,
  AdminInput,
  ButtonRow,
  PickButton,
  pickFile,
  TEXT,
  SaveBtn,
} from '@/admin/kit';
import { digitsOf } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import { ErrorNote, HStack, SelectField } from '@/design-system';
import { SP } from '@/design-system/theme';

import { Thumb } from './node-parts';
import { parentChoices } from './parent-choices';
import type { DeviceEditor } from './use-device-editor';

interface NodeFormProps extends Pick<ViewProps, 'onLayout'> {
  devices: DeviceEditor;
}

export function NodeForm({ devices: { editor, uploadImage }, onLayout }: NodeFormProps) {
  const t = useT();
  const { form, list, stored, values, set, bind, submit, cancel } = editor;
  const parents = useMemo(() => parentChoices(list.rows, stored?.nodeId), [list.rows, stored]);

  const title = form?.isNew ? t('Шинэ ангилал') : t('Ангилал засах');
  const topLevel = t('Дээд түвшин (юуны ч дотор биш)');
  const uploading = form?.running === 'upload';

  return (
    <ACard role="form" aria-label={title} onLayout={onLayout} style={styles.card}>
      <Text accessibilityRole="header" style={TEXT.heading}>
        {title}
      </Text>
      <AdminField label={t('Хаана байрлах вэ')}>
        <SelectField
          title={t('Хаана байрлах вэ')}
          emptyLabel={topLevel}
          clearLabel={topLevel}
          options={parents}
          value={values.parentId}
          onChange={(parentId) => set({ parentId })}
        />
      </AdminField>
      <AdminField label={t('Нэр')}>
        <AdminInput placeholder={t('Жишээ: Android утас')} {...bind('name')} />
      </AdminField>
      <AdminField label={t('Тайлбар (заавал биш)')}>
        <AdminInput placeholder={t('Жишээ: Дэлгэц нь хагарсан ч асдаг')} {...bind('note')} />
      </AdminField>
      <AdminField label={t('Зураг (заавал биш) — аппад харагдана')}>
        <HStack wrap gap={SP.sm}>
          <Thumb uri={values.imageUrl} />
          <PickButton
            size="sm"
            style={styles.pick}
            busy={uploading}
            busyLabel={t('Ачаалж байна…')}
            pick={() => pickFile('image')}
            onPick={uploadImage}
          >
            {values.imageUrl ? t('Зураг солих') : t('Зураг сонгох')}
          </PickButton>
          {values.imageUrl ? (
            <AdminBtn
              tone="ghost"
              size="sm"
              onPress={() => set({ imageUrl: '', imagePublicId: '' })}
            >
              {t('Зураг хасах')}
            </AdminBtn>
          ) : null}
        </HStack>
      </AdminField>
      <AdminField label={t('Доод үнэ (₮) — бүлэг бол хоосон')}>
        <AdminInput inputMode="numeric" placeholder="2000" {...bind('priceMinMnt', digitsOf)} />
      </AdminField>
      <AdminField label={t('Дээд үнэ (₮) — тогтмол бол доодтойгоо ижил')}>
        <AdminInput inputMode="numeric" placeholder="50000" {...bind('priceMaxMnt', digitsOf)} />
      </AdminField>
      <AdminField label={t('Эрэмбэ (жижиг тоо дээшээ)')}>
        <AdminInput inputMode="numeric" placeholder="10" {...bind('order', digitsOf)} />
      </AdminField>
      <ErrorNote>{form?.error}</ErrorNote>
      <ButtonRow>
        <SaveBtn disabled={uploading || !list.confirmed} onPress={submit} />
        <AdminBtn tone="ghost" onPress={cancel}>
          {t('Болих')}
        </AdminBtn>
      </ButtonRow>
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14 },
  pick: { alignSelf: 'center' },
});
