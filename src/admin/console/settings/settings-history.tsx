import { useState } from 'react';
import { Text, View } from 'react-native';

import { ConfirmModal, figure, ReadGate, TEXT, useRecordDialog } from '@/admin/kit';
import { adminRestoreSettingsVersion } from '@/admin/shared/settings-calls';
import { isAnswered } from '@/core/backend/live';
import { dottedDateTime } from '@/core/format/dates';
import { useT } from '@/core/language/use-t';
import { IconAlertTriangle, IconClock } from '@/design-system';

import { useSettingsVersions } from './queries';
import { SectionCard, type Collapsible } from './section-card';
import { VersionRow } from './version-row';

/** The saved versions of the settings, any older one of which can be restored. */
export function SettingsHistory(collapsible: Collapsible) {
  const t = useT();
  const list = useSettingsVersions();
  const versions = list.rows;
  const [expandedId, setExpandedId] = useState<string>();
  const restore = useRecordDialog({
    list,
    idOf: ({ versionId }) => versionId,
    offers: (version) => version !== versions[0],
    blank: {},
    act: ({ versionId }) => adminRestoreSettingsVersion({ versionId }),
    done: t('Тохиргоо сэргээгдлээ.'),
    failed: 'Сэргээхэд алдаа гарлаа.',
  });
  const empty = isAnswered(list) && versions.length === 0;

  return (
    <>
      <SectionCard
        {...collapsible}
        icon={IconClock}
        accent="neutral"
        title={t('Тохиргооны түүх')}
        sub={
          empty
            ? t('Хадгалах болгонд бүх утга хуулагдана')
            : `${figure(list, versions.length)} ${t('хадгалсан хувилбар', versions.length)}`
        }
      >
        <Text style={TEXT.meta}>
          {t(
            'Шимтгэл, багцын үнэ, холбоо барих зэрэг бүх утга хадгалах болгонд түүхэнд бүтнээр хуулагдана. Хуудасны текст, зураг энд ороогүй — тэдгээрт өөрийн түүх бий.',
          )}
        </Text>
        <ReadGate read={list}>
          {empty ? (
            <Text style={TEXT.meta}>
              {t('Хувилбар алга. Дараагийн удаа хадгалахад анхны төлөв автоматаар хадгалагдана.')}
            </Text>
          ) : (
            <View role="list">
              {versions.map((version, index) => (
                <VersionRow
                  key={version.versionId}
                  version={version}
                  current={index === 0}
                  expanded={version.versionId === expandedId}
                  restorable={list.confirmed}
                  onToggle={() =>
                    setExpandedId(version.versionId === expandedId ? undefined : version.versionId)
                  }
                  onRestore={() => restore.open(version)}
                />
              ))}
            </View>
          )}
        </ReadGate>
      </SectionCard>
      <ConfirmModal
        {...restore.modal}
        title={t('Тохиргоог сэргээх үү?')}
        body={t(
          'Шимтгэл, багцын үнэ, холбоо барих зэрэг БҮХ утга энэ хувилбарын байдалд буцна. Одоогийн төлөв түүхэнд хадгалагдах тул буцааж сэргээж болно. Хуудасны текст, зурагт нөлөөлөхгүй.',
        )}
        icon={IconAlertTriangle}
        confirmTone="red"
        confirmLabel={t('Сэргээх')}
        busyLabel={t('Сэргээж байна…')}
      >
        <Text
          style={TEXT.rowTitle}
        >{`${dottedDateTime(restore.row?.createdAt)} · ${restore.row?.label ?? t('Хадгалсан')}`}</Text>
      </ConfirmModal>
    </>
  );
}
