import { useMemo, useRef, useState } from 'react';
import { StyleSheet, Text, type LayoutChangeEvent, type ScrollView } from 'react-native';

import { ACard, AdminBtn, AdminScreen, ConfirmModal, RowsCard, TEXT } from '@/admin/kit';
import { isEn, type Translate } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { IconPlus } from '@/design-system';
import { SP } from '@/design-system/theme';
import { deviceTree } from '@/domain/devices/device-tree';
import { Breadcrumb } from '@/widgets/devices/breadcrumb';

import { NodeCard } from './node-card';
import { NodeForm } from './node-form';
import { AdminNodeRow } from './admin-node-row';
import { useDeviceEditor } from './use-device-editor';

function addInsideLabel(name: string, t: Translate): string {
  return isEn(t) ? `${t('дотор нэмэх')} «${name}»` : `«${name}» ${t('дотор нэмэх')}`;
}

/** The tree behind the device price guide, one level at a time. */
export function DevicesAdmin() {
  const t = useT();
  const devices = useDeviceEditor();
  const { editor, seed } = devices;
  const { list, form, removal } = editor;
  const tree = useMemo(() => deviceTree(list.rows), [list.rows]);
  const [levelId, setLevelId] = useState<string | null>(null);
  const node = tree.get(levelId);

  // The form opens below the list, so the page scrolls to it, once for each opening.
  const scroll = useRef<ScrollView>(null);
  const revealed = useRef<number>(undefined);
  function reveal({ nativeEvent }: LayoutChangeEvent) {
    if (revealed.current === form?.key) return;
    revealed.current = form?.key;
    scroll.current?.scrollTo({ y: nativeEvent.layout.y - SP.lg, animated: false });
  }

  return (
    <AdminScreen
      title={t('Электрон хог хаягдал')}
      subtitle={t('Утас, таблет, компьютерийн задардаг үнийн мод')}
      scrollRef={scroll}
    >
      <ACard style={styles.guidance}>
        <Text style={TEXT.prose}>
          {t(
            'Мөр дээр дарвал дотогш орно. Үнийг хоёр тоогоор өгнө — тэнцүү бол тогтмол үнэ, ялгаатай бол хүрээ. Хоёуланг нь хоосон үлдээвэл зөвхөн бүлэг болно. Зураг нэмбэл аппад тэр зураг харагдана.',
          )}
        </Text>
        {list.confirmed && list.rows.length === 0 ? (
          <AdminBtn tone="green" onPress={seed}>
            {t('Жишиг мод нэмэх')}
          </AdminBtn>
        ) : null}
      </ACard>
      <Breadcrumb path={tree.path(levelId)} atTop={levelId === null} onOpen={setLevelId} />
      {node ? <NodeCard node={node} onEdit={() => editor.edit(node)} /> : null}
      <RowsCard
        key={`level-${levelId}`}
        read={list}
        rows={tree.kids(levelId)}
        keyOf={editor.idOf}
        renderRow={(kid) => (
          <AdminNodeRow
            node={kid}
            inside={tree.kids(kid.nodeId).length}
            onOpen={setLevelId}
            onEdit={editor.edit}
            onDelete={removal.open}
          />
        )}
        empty={
          node
            ? t('Энэ бол сүүлийн түвшин. Дотор нь задлах бол доорх товчоор нэмнэ үү.')
            : t('Энд ангилал алга. Доорх товчоор нэмнэ үү.')
        }
      />
      <AdminBtn
        tone="coral"
        leadingIcon={IconPlus}
        disabled={!list.confirmed}
        onPress={() => editor.openNew({ parentId: levelId })}
      >
        {levelId === null ? t('Шинэ дээд ангилал нэмэх') : addInsideLabel(node?.name ?? '', t)}
      </AdminBtn>
      {form ? <NodeForm key={form.key} devices={devices} onLayout={reveal} /> : null}
      <ConfirmModal
        {...removal.modal}
        title={t('Устгах уу')}
        body={t('Энэ ангилал аппаас алга болно. Доторх ангиллуудыг эхлээд устгасан байх ёстой.')}
        confirmTone="red"
        confirmLabel={t('Устгах')}
      />
    </AdminScreen>
  );
}

const styles = StyleSheet.create({
  guidance: { gap: SP.md },
});
