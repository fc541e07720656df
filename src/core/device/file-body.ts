import { File } from 'expo-file-system';

import type { LocalFile } from './local-file';

declare global {
  interface FormData {
    /** React Native's form takes a file by its address. */
    append(field: string, file: LocalFile): void;
  }
}

/** Reads a file into memory. Not through `fetch`, which misses a path with escaped characters. */
export async function readBytes({ uri }: LocalFile): Promise<ArrayBuffer> {
  return new File(uri).arrayBuffer();
}

export async function readText({ uri }: LocalFile): Promise<string> {
  return new File(uri).text();
}

/** Adds a file to a multipart form. It is streamed from disk, so a long video costs no memory. */
export async function appendFile(form: FormData, field: string, { uri, name, type }: LocalFile) {
  form.append(field, { uri, name, type });
}
