import { type BarcodeScanningResult, scanFromURLAsync } from 'expo-camera';

/** Android shortens the text of links, contacts and the like, save in `raw`. */
export const codeText = ({ raw, data }: Pick<BarcodeScanningResult, 'raw' | 'data'>): string => raw ?? data;

/** The text of a QR code on a photo; nothing where there is none that can be read. */
export async function codeInPhoto(uri: string): Promise<string | undefined> {
  try {
    const [code] = await scanFromURLAsync(uri, ['qr']);
    return code && codeText(code);
  } catch {
    return undefined;
  }
}
