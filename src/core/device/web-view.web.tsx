import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { WebViewProps } from './web-view-page';

/** Gives an inline page the same bridge that it finds on a phone. */
const BRIDGE =
  '<script>window.ReactNativeWebView={postMessage:(text)=>parent.postMessage(text,"/")}</script>';

const FRAME_STYLE = { width: '100%', height: '100%', border: 0 };

/** A web page that fills its parent. The frame has no `sandbox`: an opaque origin starts no worker. */
export function WebView({ title, source, onMessage, playsMedia, style }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const html = 'html' in source ? source.html : undefined;
  const page = useMemo(() => html?.replace('<head>', `<head>${BRIDGE}`), [html]);

  const receive = useEffectEvent((event: MessageEvent<unknown>) => {
    const isOwnPage = event.source === frame.current?.contentWindow;
    if (isOwnPage && typeof event.data === 'string') onMessage?.(event.data);
  });

  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <View style={[styles.box, style]}>
      {/* A new frame per page: reloading one in place would add a step to the browser's history. */}
      <iframe
        key={page}
        ref={frame}
        title={title}
        src={'uri' in source ? source.uri : undefined}
        srcDoc={page}
        allow={playsMedia ? 'autoplay; encrypted-media; fullscreen' : undefined}
        style={FRAME_STYLE}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
});
