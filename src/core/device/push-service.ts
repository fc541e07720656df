/** The data that a push message carries: its `type` and the ids that go with it. */
export type PushData = Record<string, unknown>;

/** What the app needs of the push-message service. */
export interface PushService {
  /** This installation's token, asking for the permission when it may; null when there is none. */
  token(): Promise<string | null>;
  /** Calls back for every tapped message, until the returned function is called. */
  onTap(listener: (data: PushData) => void): () => void;
  /** The message whose tap launched the app; it is handed out once. */
  takeLaunchData(): PushData | undefined;
}
