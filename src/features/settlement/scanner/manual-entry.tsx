import { StyleSheet } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack, IconQr, ScrollArea, TextField } from '@/design-system';
import { MAX_W, SP, TOKENS } from '@/design-system/theme';

import { ON_CAMERA, Pill, Prompt, ScanError, TopBar } from './scanner-chrome';
import type { CodeReader } from './use-code-reader';

interface ManualEntryProps {
  reader: CodeReader;
  accent: string;
  code: string;
  onChange: (code: string) => void;
  onClose: () => void;
}

/** Takes a settlement's code from the keyboard. Only the server can tell whether it is one. */
export function ManualEntry({ reader, accent, code, onChange, onClose }: ManualEntryProps) {
  const t = useT();
  const title = t('Кодыг гараар оруулах');

  return (
    <>
      <TopBar title={title} closeLabel={t('Буцах')} onClose={onClose} />
      <ScrollArea contentContainerStyle={styles.form}>
        <Prompt
          icon={IconQr}
          title={title}
          text={t('Цэгийн дэлгэц дээр QR-ын доор бичсэн кодыг оруулна уу.')}
        />
        <TextField
          autoFocus
          autoCapitalize="none"
          placeholder={t('Кодыг буулгана уу')}
          placeholderTextColor={ON_CAMERA.muted}
          value={code}
          onChangeText={(text) => onChange(text.trim())}
          style={styles.field}
        />
        {reader.error ? <ScanError>{reader.error}</ScanError> : null}
        <HStack gap={10}>
          <Pill label={t('Болих')} onPress={onClose} style={styles.button} />
          <Pill
            label={t('Үргэлжлүүлэх')}
            accent={accent}
            busy={reader.busy}
            busyLabel={t('Уншиж байна…')}
            disabled={!code}
            onPress={() => reader.handleToken(code)}
            style={styles.button}
          />
        </HStack>
      </ScrollArea>
    </>
  );
}

const styles = StyleSheet.create({
  form: {
    flexGrow: 1,
    width: '100%',
    maxWidth: MAX_W.form,
    alignSelf: 'center',
    justifyContent: 'center',
    gap: SP.lg,
    padding: SP.xxl,
  },
  field: {
    height: 52,
    backgroundColor: ON_CAMERA.glass,
    fontSize: 16,
    color: TOKENS.onBrand,
    textAlign: 'center',
  },
  button: { flex: 1, paddingHorizontal: SP.md },
});
