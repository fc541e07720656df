import { BackHandler } from 'react-native';

/** Offers each press of the system's back key to `take`, until the returned function is called. */
export function onBackKey(take: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', take);
  return () => subscription.remove();
}
