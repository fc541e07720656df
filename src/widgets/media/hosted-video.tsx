import { StyleSheet } from 'react-native';

import { WebView } from '@/core/device/web-view';
import { settings } from '@/settings';

interface HostedVideoProps {
  /** As `youtubeId` gives it, and so safe to write into a page. */
  videoId: string;
  title: string;
  autoPlay: boolean;
}

/** The video host's embedded player, filling its parent. */
export function HostedVideo({ videoId, title, autoPlay }: HostedVideoProps) {
  const query = `rel=0&controls=1&playsinline=1&autoplay=${autoPlay ? 1 : 0}`;
  // The host plays only inside a page that it can name as the referrer.
  const html = `<!doctype html><html><head>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>body { margin: 0; background: #000 } iframe { position: fixed; width: 100%; height: 100%; border: 0 }</style>
</head><body>
<iframe src="${settings.videoEmbedUrl}/embed/${videoId}?${query}" allow="autoplay; encrypted-media; fullscreen"></iframe>
</body></html>`;

  return (
    <WebView
      title={title}
      source={{ html, baseUrl: settings.webSiteUrl }}
      origins={[settings.videoEmbedUrl]}
      playsMedia
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  // A fully opaque web view can crash Android while its screen slides in or out.
  page: { backgroundColor: '#000000', opacity: 0.99 },
});
