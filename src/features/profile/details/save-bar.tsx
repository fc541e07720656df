import { StyleSheet } from 'react-native';

import { useT } from '@/core/language/use-t';
import { ErrorNote, HStack, PrimaryButton, SecondaryButton } from '@/design-system';

import type { DetailsProps } from './details-props';

/** The end of the form: why the last save failed, and the two ways out. */
export function SaveBar({ editor, accent }: Omit<DetailsProps, 'account'>) {
  const t = useT();

  return (
    <>
      <ErrorNote>{editor.saveError}</ErrorNote>
      <HStack gap={10}>
        <SecondaryButton onPress={editor.cancelEdit} style={styles.button}>
          {t('Цуцлах')}
        </SecondaryButton>
        <PrimaryButton
          accent={accent.fg}
          busy={editor.saving}
          busyLabel={t('Хадгалж байна…')}
          disabled={!editor.canSave}
          onPress={editor.save}
          style={styles.button}
        >
          {t('Хадгалах')}
        </PrimaryButton>
      </HStack>
    </>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1 },
});
