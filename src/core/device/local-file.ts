/** A file on the device. A picker does not always report its name, type or size. */
export interface LocalFile {
  uri: string;
  name?: string;
  type?: string;
  size?: number;
}

/** Reads a file into memory; rejects when it cannot be read. */
export async function readBytes({ uri }: LocalFile): Promise<ArrayBuffer> {
  const response = await fetch(uri);
  if (!response.ok) throw new Error('Файлыг уншиж чадсангүй.');
  return response.arrayBuffer();
}
