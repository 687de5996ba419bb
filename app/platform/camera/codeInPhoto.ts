import { scanFromURLAsync } from 'expo-camera';

/** The text of a QR code on a photo; nothing where there is none that can be read. */
export async function codeInPhoto(uri: string): Promise<string | undefined> {
  try {
    return (await scanFromURLAsync(uri, ['qr']))[0]?.data;
  } catch {
    return undefined;
  }
}
