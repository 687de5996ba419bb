import { File } from 'expo-file-system';
import { Platform } from 'react-native';

import { AppGlobals } from '@/notices/AppGlobals';
import { FULL_PHONE } from '@/notices/fullPhone';
import { Failure, ServerUnreachableError } from '@/services/normalizeError';
import { TIMEOUT, withTimeout } from '@/services/timeouts';
import { extensionOf, typeOf } from '@/utils/fileTypes';
import { randomID } from '@/utils/ids';

import { fetchFile, type FileReply } from '../fetchFile';
import { eachChunk, type OnProgress } from '../fetchFile/eachChunk';
import { isFileGone } from '../keptFiles';
import { newCacheFile } from './cache';

export interface StoredFile {
  uri: string;
  name: string;
  type: string;
}

function store(content: ArrayBuffer, name: string): string {
  const file = newCacheFile(name);
  file.writeSync(new Uint8Array(content));
  return file.uri;
}

export interface SavedFile {
  uri: string;
  /** In bytes. */
  size: number;
}

/** Reports a full phone as such: otherwise the user would read that the server can't be reached. */
function reportFullPhone(write: () => void) {
  try {
    write();
  } catch {
    throw new Failure('', FULL_PHONE);
  }
}

/** Writes a server's file to the phone while it comes. */
export async function saveReply(
  reply: FileReply,
  { name }: Pick<StoredFile, 'name' | 'type'>,
  onProgress?: OnProgress,
): Promise<SavedFile> {
  // An iPhone tells the type by the extension.
  const file = newCacheFile(`${randomID()}.${extensionOf(name)}`);
  reportFullPhone(() => file.create());
  const handle = file.open();
  try {
    const write = (chunk: Uint8Array<ArrayBuffer>) => reportFullPhone(() => handle.writeBytesSync(chunk));
    const size = await eachChunk(reply, write, onProgress);
    handle.close();
    return { uri: file.uri, size };
  } catch (failure) {
    handle.close();
    file.delete();
    throw failure;
  }
}

/**
 * Downloads a server's file before it is sent on: otherwise an iPhone would send the server's error page if the
 * file is missing.
 */
async function bring(address: string, file: Pick<StoredFile, 'name' | 'type'>): Promise<string> {
  const abandoned = new AbortController();
  const read = async (onProgress: () => void) => {
    const reply = await fetchFile(address, { headers: {}, signal: abandoned.signal });
    const saved = reply.status < 400 ? await saveReply(reply, file, onProgress) : undefined;
    return { status: reply.status, uri: saved?.uri };
  };
  const { status, uri } = await withTimeout(read, TIMEOUT, abandoned).catch(failure => {
    throw failure instanceof Failure ? failure : new ServerUnreachableError();
  });
  if (!uri) throw new Failure(status, `Không đọc được tệp (${status})`);
  return uri;
}

/** A file as part of a multipart body. */
export async function filePart(uri: string, name: string, type: string): Promise<Blob> {
  // An iPhone would wait for it without end.
  if (isFileGone(uri)) throw new Failure(410, `"${name}" không còn trên máy, hãy chọn lại`);
  const own = /^https?:/i.test(uri) ? await bring(uri, { name, type }) : uri;
  // The phones' form data take a file by its address.
  return { uri: own, name, type } as unknown as Blob;
}

/** An empty file: its name alone tells the back end which of its files is meant. */
export const namedPart = async (name: string, type: string): Promise<Blob> =>
  filePart(store(new ArrayBuffer(0), `${randomID()}.${extensionOf(name)}`), name, type);

/** A file as text, without the "data:" head that some endpoints want before it. */
export const base64Of = (uri: string): Promise<string> => new File(uri).base64();

interface FormPart {
  fieldName: string;
  /** File name; only files have one. */
  name?: string;
  headers: Record<string, string>;
}

/** Gives the part of a file its unencoded name, as browsers do. */
function named(part: FormPart): FormPart {
  const { fieldName, name, headers } = part;
  if (name === undefined) return part;
  const filename = name.replace(/["\r\n]/g, encodeURIComponent);
  const disposition = `form-data; name="${fieldName}"; filename="${filename}"`;
  return { ...part, headers: { ...headers, 'content-disposition': disposition } };
}

/** React Native would write the name "7@2@áo.jpg" as "7%402%40%C3%A1o.jpg", under which the back end doesn't know it. */
export function emptyForm(): FormData {
  const body = new FormData() as FormData & { getParts: () => FormPart[] };
  const { getParts } = body;
  return Object.assign(body, { getParts: () => getParts.call(body).map(named) });
}

/** Writes a file somewhere and gives its address. */
export const writeFile = (content: ArrayBuffer, _type: string): string => store(content, randomID());

/** Copies a file and returns the address of the copy. */
export async function copyFile(uri: string, ending = ''): Promise<string> {
  const copy = newCacheFile(randomID() + ending);
  await new File(uri).copy(copy);
  return copy.uri;
}

/** Shows a file in the phone's own viewer, or in an app that knows its type. */
export async function openFile(file: StoredFile) {
  try {
    await new File(file.uri).preview({ mimeType: file.type });
  } catch {
    // Nothing here shows this type; it can still be sent to somebody.
    AppGlobals.showToast({
      type: 'info',
      text1: 'Máy chưa có ứng dụng mở được tệp này, bạn có thể gửi nó đi',
    });
    await shareFile(file);
  }
}

const ANDROID_10 = 29;

/**
 * Puts a picture among the phone's own; false where the share sheet opens instead, which offers that on iPhones. Older
 * Androids would want a right to all files for it.
 */
export async function savePicture(file: StoredFile): Promise<boolean> {
  if (Platform.OS === 'ios' || Number(Platform.Version) < ANDROID_10) {
    await shareFile(file);
    return false;
  }
  const { MediaCollection } = (await import('react-native-blob-util')).default;
  const { name, type: mimeType, uri } = file;
  const path = decodeURIComponent(uri.replace('file://', ''));
  await MediaCollection.copyToMediaStore({ name, parentFolder: '', mimeType }, 'Image', path);
  return true;
}

/** Opens the phone's share sheet; closing it is no failure. */
export async function shareFile({ uri, type }: StoredFile, title?: string) {
  const { shareAsync } = await import('expo-sharing');
  // Told the type of "a.jpg", an iPhone would call it "a.jpg.jpeg".
  const mimeType = Platform.OS === 'ios' && typeOf(uri) ? undefined : type;
  await shareAsync(uri, { mimeType, dialogTitle: title });
}
