import { useIsFocused } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { QrCamera } from '@/core/device/qr-camera';
import { useT } from '@/core/language/use-t';
import { IconCamera, IconChevronRight } from '@/design-system';
import { SP } from '@/design-system/theme';

import type { ScanLook } from './scan-scopes';
import { Pill, Prompt, ScanError, TopBar } from './scanner-chrome';
import type { CodeReader } from './use-code-reader';
import { Viewfinder } from './viewfinder';

interface CameraPaneProps {
  reader: CodeReader;
  look: ScanLook;
  /** Null while the permission is being determined. */
  granted: boolean | null;
  onAllow: () => void;
  onOtherWay: () => void;
  onClose: () => void;
}

/** The live camera with its viewfinder, or the request for the permission. */
export function CameraPane({
  reader,
  look,
  granted,
  onAllow,
  onOtherWay,
  onClose,
}: CameraPaneProps) {
  const t = useT();
  // A covered scanner would scan and lock the code again, so it releases the camera.
  const focused = useIsFocused();
  const [generation, setGeneration] = useState(0);

  function retry() {
    reader.clearError();
    setGeneration(generation + 1);
  }

  return (
    <View style={styles.pane}>
      {granted && focused ? (
        <>
          <QrCamera
            key={generation}
            paused={reader.busy || reader.error !== null}
            onCode={reader.handleToken}
          />
          <View style={styles.shade} />
        </>
      ) : null}
      <TopBar title={t(look.title)} closeLabel={t('Хаах')} onClose={onClose} />
      <View style={styles.middle}>
        {granted ? (
          <>
            <Viewfinder accent={look.accent} />
            <View style={styles.status}>
              <ReadingStatus reader={reader} look={look} onRetry={retry} />
            </View>
          </>
        ) : (
          <PermissionPrompt known={granted !== null} accent={look.accent} onAllow={onAllow} />
        )}
      </View>
      <Pill
        label={t(look.otherWay)}
        trailingIcon={IconChevronRight}
        onPress={onOtherWay}
        style={styles.otherWay}
      />
    </View>
  );
}

type ReadingStatusProps = Pick<CameraPaneProps, 'reader' | 'look'> & { onRetry: () => void };

function ReadingStatus({ reader, look, onRetry }: ReadingStatusProps) {
  const t = useT();
  if (reader.busy) return <Prompt title={t('Уншиж байна…')} />;
  if (!reader.error) return <Prompt title={t(look.lead)} text={t(look.sub)} />;
  return (
    <>
      <ScanError>{reader.error}</ScanError>
      <Pill label={t('Дахин оролдох')} onPress={onRetry} />
    </>
  );
}

interface PermissionPromptProps {
  known: boolean;
  accent: string;
  onAllow: () => void;
}

function PermissionPrompt({ known, accent, onAllow }: PermissionPromptProps) {
  const t = useT();
  if (!known) return <Prompt title={t('Камер бэлдэж байна…')} />;
  return (
    <>
      <Prompt
        icon={IconCamera}
        title={t('Камер ашиглах зөвшөөрөл хэрэгтэй')}
        text={t('QR код уншихын тулд камерын зөвшөөрлийг идэвхжүүлнэ үү.')}
      />
      <Pill label={t('Зөвшөөрөх')} accent={accent} onPress={onAllow} />
    </>
  );
}

const styles = StyleSheet.create({
  pane: { flex: 1 },
  // Keeps the white texts readable over a bright picture.
  shade: { position: 'absolute', inset: 0, backgroundColor: 'rgba(14,15,14,0.5)' },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SP.xl,
    paddingHorizontal: SP.xxl,
  },
  // As tall as its tallest content, so that the viewfinder stays put while the texts change.
  status: { minHeight: 114, alignItems: 'center', gap: SP.md },
  otherWay: { alignSelf: 'center', marginHorizontal: SP.xxl, marginBottom: 36 },
});
