import { Share } from 'react-native';

interface ShareContent {
  message: string;
  url?: string;
  title?: string;
}

/** Opens the system share sheet. A sheet that fails to open is passed over in silence. */
export async function shareText(content: ShareContent): Promise<void> {
  await Share.share(content).catch(() => {});
}
