import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { IconShieldCheck, NoteBlock } from '@/design-system';
import { UploadSlot } from '@/design-system/form-kit/upload-slot';
import { SP } from '@/design-system/theme';
import { ReadFailedNote } from '@/widgets/frames/read-failed-note';

import type { BusinessRole } from '../business-role';
import { DOC_SLOTS, isOnFile } from './documents';
import type { KycFormState } from './use-kyc-form';

export function DocumentSlots({ role, form }: { role: BusinessRole; form: KycFormState }) {
  const t = useT();
  return (
    <View style={styles.slots}>
      <NoteBlock icon={IconShieldCheck} style={styles.note}>
        {t('Баримтууд нууцлалтай хадгалагдана. Зөвхөн та болон админ үзэх боломжтой.')}
      </NoteBlock>
      {form.docsError ? <ReadFailedNote /> : null}
      {DOC_SLOTS[role].map(({ kind, label }) => (
        <UploadSlot
          key={kind}
          label={form.uploading.includes(kind) ? `${t(label)} · ${t('ачаалж байна…')}` : t(label)}
          sub="JPG"
          optional
          filled={isOnFile(form.docs, kind)}
          onPress={() => form.pick(kind)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  slots: { marginBottom: SP.xs },
  note: { marginBottom: SP.lg },
});
