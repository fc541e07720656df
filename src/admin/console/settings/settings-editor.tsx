import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { TEXT, SaveBtn } from '@/admin/kit';
import type { SectionKey } from '@/admin/shared/setting-kinds';
import { inForce, type StoredSettings } from '@/admin/shared/settings-record';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { toggled } from '@/core/toggled';
import { HStack, IconCheck } from '@/design-system';
import { SP } from '@/design-system/theme';

import { LockRow, ProviderRates } from './fixed-rates';
import { SectionCard } from './section-card';
import { SECTIONS } from './sections';
import { RowField } from './setting-fields';
import { SettingsHistory } from './settings-history';
import { useSettingsEditor } from './use-settings-editor';

type CardKey = SectionKey | 'byl' | 'history';

interface SettingsEditorProps {
  stored: StoredSettings;
  read: ReadStatus;
}

function saveHint({ invalid, dirty }: { invalid: boolean; dirty: boolean }): string {
  if (invalid) return 'Зарим утга буруу байна.';
  return dirty ? 'Хадгалаагүй өөрчлөлт байна.' : 'Дарж хадгалснаар хэрэгжинэ.';
}

/** The sections, the history and the save bar, once the settings have been read. */
export function SettingsEditor({ stored, read }: SettingsEditorProps) {
  const t = useT();
  const editor = useSettingsEditor(stored, read.confirmed);
  const [opened, setOpened] = useState<CardKey[]>([]);
  const collapsible = (key: CardKey) => ({
    open: opened.includes(key),
    onToggle: () => setOpened((keys) => toggled(keys, key)),
  });

  return (
    <>
      {SECTIONS.map(({ key, title, sub, ...look }) => (
        <SectionCard key={key} {...look} {...collapsible(key)} title={t(title)} sub={t(sub)}>
          {editor.rows
            .filter(({ section }) => section === key)
            .map((row) => (
              <RowField
                key={row.path}
                row={row}
                onChange={(value) => editor.edit(row.path, value)}
              />
            ))}
          {key === 'fee' ? <LockRow platformFeeRate={inForce(stored, 'platformFeeRate')} /> : null}
          {key === 'security' ? (
            <Text style={TEXT.meta}>
              {t(
                'Бүртгүүлэх болон нууц үг сэргээх үед OTP үргэлж шаардагдана (унтраах боломжгүй).',
              )}
            </Text>
          ) : null}
        </SectionCard>
      ))}
      <ProviderRates {...collapsible('byl')} />
      <SettingsHistory {...collapsible('history')} />
      <HStack gap={SP.md}>
        <SaveBtn
          leadingIcon={IconCheck}
          busy={editor.saving}
          disabled={!editor.canSave}
          onPress={editor.save}
        />
        <Text aria-live="polite" style={[editor.invalid ? TEXT.error : TEXT.label, styles.hint]}>
          {t(saveHint(editor))}
        </Text>
      </HStack>
    </>
  );
}

const styles = StyleSheet.create({
  hint: { flex: 1 },
});
