import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCameraPermission } from '@/core/device/qr-camera';
import { useNav } from '@/core/navigation/use-nav';
import { TOKENS } from '@/design-system/theme';
import { WALKIN_LOOKUP_PATH } from '@/domain/settlement/links';
import { FlowTabBar } from '@/widgets/tab-bar/flow-tab-bar';

import { CameraPane } from './camera-pane';
import { ManualEntry } from './manual-entry';
import { RECORD_PUPIL_PATH } from './read-code';
import { SCAN_LOOKS, type ScanScope } from './scan-scopes';
import { useCodeReader } from './use-code-reader';

/** The camera permission, asked for once per visit without waiting for a press. */
function useCameraAccess() {
  const permission = useCameraPermission();
  const { granted, canAskAgain, request } = permission;
  const asked = useRef(false);

  useEffect(() => {
    if (granted !== false || !canAskAgain || asked.current) return;
    asked.current = true;
    request();
  }, [granted, canAskAgain, request]);

  return permission;
}

/** The one scanner of the app. Every scope also has a way that needs no camera. */
export function QrScanScreen({ scope }: { scope: ScanScope }) {
  const { go, back } = useNav();
  const reader = useCodeReader(scope);
  const { granted, request } = useCameraAccess();
  const [typing, setTyping] = useState(false);
  const [typed, setTyped] = useState('');
  const look = SCAN_LOOKS[scope];

  function takeOtherWay() {
    reader.clearError();
    if (scope === 'walkin') back(WALKIN_LOOKUP_PATH);
    else if (scope === 'child') go(RECORD_PUPIL_PATH, { replace: true });
    else setTyping(true);
  }

  function stopTyping() {
    reader.clearError();
    setTyping(false);
  }

  return (
    <View style={styles.screen}>
      {typing ? (
        <ManualEntry
          reader={reader}
          accent={look.accent}
          code={typed}
          onChange={setTyped}
          onClose={stopTyping}
        />
      ) : (
        <CameraPane
          reader={reader}
          look={look}
          granted={granted}
          onAllow={request}
          onOtherWay={takeOtherWay}
          onClose={back}
        />
      )}
      <FlowTabBar />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: TOKENS.cameraBg },
});
