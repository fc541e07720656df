import { useLocalSearchParams } from 'expo-router';

/** A path or query parameter of this screen as one text: the first if repeated, none if empty. */
export function useParam(name: string): string | undefined {
  const value = useLocalSearchParams()[name];
  return (Array.isArray(value) ? value[0] : value) || undefined;
}
