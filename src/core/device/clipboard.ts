import { setStringAsync } from 'expo-clipboard';

/** Puts a text on the clipboard; rejects when it did not get there. */
export async function copyText(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error('The clipboard refused the text.');
}
