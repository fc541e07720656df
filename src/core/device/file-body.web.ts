import type { LocalFile } from './local-file';

export async function readBytes({ uri }: LocalFile): Promise<ArrayBuffer> {
  return (await fetch(uri)).arrayBuffer();
}

export async function readText({ uri }: LocalFile): Promise<string> {
  const response = await fetch(uri);
  if (!response.ok) throw new Error(`Reading ${uri} failed with status ${response.status}.`);
  return response.text();
}

/** A browser's form takes the bytes of a file, not its address. */
export async function appendFile(form: FormData, field: string, file: LocalFile) {
  form.append(field, new Blob([await readBytes(file)], { type: file.type }), file.name);
}
