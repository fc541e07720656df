/** A file on the device. A picker does not always report its name, type or size. */
export interface LocalFile {
  uri: string;
  name?: string;
  type?: string;
  size?: number;
  /** A video's length. */
  durationMs?: number;
}
