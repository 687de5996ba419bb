import { Failure, ServerUnreachableError } from '@/services/normalizeError';

import type { FileReply } from '../fetchFile';
import { eachChunk, type OnProgress } from '../fetchFile/eachChunk';
import type { SavedFile, StoredFile } from '.';

async function read(uri: string): Promise<Blob> {
  const reply = await fetch(uri).catch((failure: Error) => {
    throw uri.startsWith('http') ? new ServerUnreachableError() : failure;
  });
  // Otherwise the server's error page would be sent in place of the file.
  if (!reply.ok) throw new Failure(reply.status, `Không đọc được tệp (${reply.status})`);
  return reply.blob();
}

export const filePart = async (uri: string, name: string, type: string): Promise<Blob> =>
  new File([await read(uri)], name, { type });

export const namedPart = async (name: string, type: string): Promise<Blob> => new File([], name, { type });

export const emptyForm = () => new FormData();

export async function base64Of(uri: string): Promise<string> {
  const content = await read(uri);
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve((reader.result as string).split(',')[1]);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
}

export const writeFile = (content: ArrayBuffer, type: string): string =>
  URL.createObjectURL(new Blob([content], { type }));

export async function saveReply(
  reply: FileReply,
  { type }: Pick<StoredFile, 'name' | 'type'>,
  onProgress?: OnProgress,
): Promise<SavedFile> {
  const chunks: Uint8Array<ArrayBuffer>[] = [];
  const size = await eachChunk(reply, chunk => void chunks.push(chunk), onProgress);
  return { uri: URL.createObjectURL(new Blob(chunks, { type })), size };
}

export const copyFile = async (uri: string, _ending?: string): Promise<string> =>
  URL.createObjectURL(await read(uri));

function save({ uri, name }: StoredFile) {
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.click();
}

/** What a browser shows by itself. A web page isn't among it: its scripts would run as the app's own. */
const SHOWN = /^(image|video)\/|\/(pdf|plain)$/;

export async function openFile(file: StoredFile) {
  if (!SHOWN.test(file.type) || !window.open(file.uri)) save(file);
}

export const shareFile = async (file: StoredFile, _title?: string) => save(file);

export async function savePicture(file: StoredFile): Promise<boolean> {
  save(file);
  return true;
}
