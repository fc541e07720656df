import { StyleSheet, View } from 'react-native';

import { AdminField, AdminInput } from '@/admin/kit';
import { spaced } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { HStack, IconButton, IconX } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';
import type { LessonSource } from '@/domain/courses/records';

type Handouts = LessonSource['materials'];

interface LessonHandoutsProps {
  handouts: Handouts;
  onChange: (handouts: Handouts) => void;
}

/** Handouts can be renamed and removed here; only the web admin can add one. */
export function LessonHandouts({ handouts, onChange }: LessonHandoutsProps) {
  const t = useT();
  const hint =
    handouts.length > 0
      ? t('Нэрийг засаж, шаардлагагүйг хасаж болно. Шинэ файл нэмэхийг вэб админаас хийнэ.')
      : t('Материал алга. Шинэ файлыг вэб админаас нэмнэ — аппад бичиг баримт сонгогч байхгүй.');

  return (
    <AdminField label={t('Хичээлийн материал')} hint={hint}>
      {handouts.map((handout) => (
        <HStack key={`${handout.id}/${handout.url}`} gap={SP.xs}>
          <View style={styles.name}>
            <AdminInput
              label={t('Файлын нэр')}
              placeholder={t('Файлын нэр')}
              value={handout.name}
              onChangeText={(name) =>
                onChange(handouts.map((one) => (one === handout ? { ...one, name } : one)))
              }
            />
          </View>
          <IconButton
            icon={IconX}
            color={TOKENS.red}
            label={spaced(t('Устгах'), handout.name)}
            onPress={() => onChange(handouts.filter((one) => one !== handout))}
          />
        </HStack>
      ))}
    </AdminField>
  );
}

const styles = StyleSheet.create({
  name: { flex: 1 },
});
