import { useIsFocused } from 'expo-router';

/** False while another screen or tab covers this one, which stays mounted beneath it. */
export function useScreenFocused(): boolean {
  return useIsFocused();
}
