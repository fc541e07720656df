import { createURL } from 'expo-linking';

/** The link by which the outside world opens a path of this app. */
export const appLink = (path: string) => createURL(path);
