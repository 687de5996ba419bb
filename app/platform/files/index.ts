import { File } from 'expo-file-system';

/** A file as part of a multipart body. */
export const filePart = async (uri: string, name: string, type: string): Promise<Blob> =>
  // The phones' form data take a file by its address.
  ({ uri, name, type }) as unknown as Blob;

/** A file as text, without the "data:" head that some endpoints want before it. */
export const base64Of = (uri: string): Promise<string> => new File(uri).base64();
