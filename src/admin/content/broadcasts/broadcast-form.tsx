import { StyleSheet, Text, View } from 'react-native';

import { ACard, AdminBtn, AdminField, AdminInput, OptionChips, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { IconBell, RadioRow } from '@/design-system';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';

import { CATEGORIES, RECIPIENTS } from './broadcast-draft';
import type { Broadcast } from './use-broadcast';

export function BroadcastForm({ broadcast }: { broadcast: Broadcast }) {
  const t = useT();
  const { values, set, bind, sending, send, question } = broadcast;

  return (
    <ACard style={styles.card}>
      <AdminField label={t('Хүлээн авагч')}>
        <View role="radiogroup" aria-label={t('Хүлээн авагч')} style={styles.choices}>
          {RECIPIENTS.map(({ value, label }) => (
            <RadioRow
              key={value}
              size={18}
              checked={value === values.recipients}
              onPress={() => set({ recipients: value })}
              style={[styles.choice, value === values.recipients && styles.chosen]}
            >
              {t(label)}
            </RadioRow>
          ))}
        </View>
      </AdminField>
      {values.recipients === 'uids' ? (
        <AdminField label={t('Хэрэглэгчийн UID (таслал эсвэл мөрөөр тусгаарла)')}>
          <AdminInput
            multiline
            autoCapitalize="none"
            placeholder="uid1, uid2, uid3…"
            {...bind('uids')}
          />
        </AdminField>
      ) : null}
      <AdminField label={t('Мэдэгдлийн төрөл')}>
        <OptionChips
          options={CATEGORIES}
          value={values.category}
          onChange={(category) => set({ category })}
        />
      </AdminField>
      <AdminField label={t('Гарчиг')}>
        <AdminInput placeholder={t('Мэдэгдлийн гарчиг')} {...bind('title')} />
      </AdminField>
      <AdminField label={t('Агуулга')}>
        <AdminInput multiline placeholder={t('Мэдэгдлийн текст…')} {...bind('body')} />
      </AdminField>
      <AdminBtn
        allowReadOnly
        tone="coral"
        leadingIcon={IconBell}
        busy={sending}
        busyLabel={t('Илгээж байна…')}
        onPress={() => void send()}
      >
        {t('Мэдэгдэл илгээх')}
      </AdminBtn>
      <Text style={[TEXT.hint, styles.hint]}>
        {t('Сонгосон бүх хэрэглэгчид нэг дор илгээгдэнэ.')}
      </Text>
      {question}
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14 },
  choices: { gap: 6 },
  choice: {
    paddingHorizontal: SP.md,
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.hairline,
  },
  chosen: { borderColor: TOKENS.brand, backgroundColor: TOKENS.brandSoft },
  hint: { textAlign: 'center' },
});
