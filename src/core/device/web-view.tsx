import { useState } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';

import { LOCAL_SCHEMES, mayNavigate, type WebViewProps } from './web-view-page';

/** A web page that fills its parent and does not scroll. */
export function WebView({ title, source, origins, onMessage, playsMedia, style }: WebViewProps) {
  // Android may kill a page's renderer for its memory. That web view stays blank, so it is replaced.
  const [generation, setGeneration] = useState(0);

  return (
    <NativeWebView<object>
      key={generation}
      onRenderProcessGone={() => setGeneration(generation + 1)}
      accessibilityLabel={title}
      source={source}
      originWhitelist={[...LOCAL_SCHEMES.map((scheme) => `${scheme}*`), ...origins]}
      onShouldStartLoadWithRequest={({ url }) => mayNavigate(url, origins)}
      onMessage={onMessage ? (event) => onMessage(event.nativeEvent.data) : undefined}
      scrollEnabled={false}
      bounces={false}
      // This keeps every drag from the screen around it: a map needs that, a player would trap it.
      nestedScrollEnabled={!playsMedia}
      javaScriptEnabled
      domStorageEnabled
      allowsInlineMediaPlayback={playsMedia}
      allowsFullscreenVideo={playsMedia}
      mediaPlaybackRequiresUserAction={!playsMedia}
      androidLayerType={playsMedia ? 'hardware' : 'none'}
      style={style}
    />
  );
}
