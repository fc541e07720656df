/** What a phone keeps while the app is not running. */
export interface Disk {
  storage: Map<string, string>;
  secureStore: Map<string, string>;
}

/** How the app was opened, if not by its icon. */
export interface Intent {
  link?: string;
  /** The data of a tapped push message. */
  push?: Record<string, string>;
}

/** What the native modules share with the test for one run of the app. */
export interface Device {
  disk: Disk;
  intent: Intent;
  /** The app config, as the build embeds it. */
  manifest: object;
  /** The address of every video that a player has been given to buffer. */
  loadedVideos: string[];
  /** The back key was left to the system, which closes the app. */
  exited: boolean;
}
