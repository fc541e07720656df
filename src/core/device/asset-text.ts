import { Asset } from 'expo-asset';

import { readText } from './file-body';

/** The text of a file that ships with the app. */
export async function readAssetText(module: number): Promise<string> {
  // On Android this copies it out of the package, once; nothing goes over the network.
  const { localUri, uri } = await Asset.fromModule(module).downloadAsync();
  return readText({ uri: localUri ?? uri });
}
