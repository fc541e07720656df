import { AppState, type AppStateStatus } from 'react-native';

/** Lets a unit test move the app between foreground and background. */
export function fakeAppState() {
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  return (state: AppStateStatus) => [...listeners].forEach((listener) => listener(state));
}
