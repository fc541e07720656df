import { readBytes, type LocalFile } from './local-file';

/** A browser's form takes the bytes of a file, not its address. */
export async function appendFile(form: FormData, field: string, file: LocalFile) {
  form.append(field, new Blob([await readBytes(file)], { type: file.type }), file.name);
}
