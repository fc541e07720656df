import { Share } from 'react-native';

interface ShareContent {
  message: string;
  url?: string;
  title?: string;
}

/** Opens the system share sheet. A failure to open it is ignored. */
export async function shareText(content: ShareContent): Promise<void> {
  await Share.share(content).catch(() => {});
}
