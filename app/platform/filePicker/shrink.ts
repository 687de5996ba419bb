import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

interface Picture {
  uri: string;
  width: number;
  height: number;
}

/** Writes a picture anew as a JPEG whose longest side is at most `side`. */
export async function shrink({ uri, width, height }: Picture, side: number, quality: number) {
  const context = ImageManipulator.manipulate(uri);
  if (Math.max(width, height) > side) context.resize(width > height ? { width: side } : { height: side });
  const picture = await context.renderAsync();
  const saved = await picture.saveAsync({ compress: quality, format: SaveFormat.JPEG });
  // A whole photo in memory is large; these don't wait until somebody tidies up.
  picture.release();
  context.release();
  return { uri: saved.uri, size: new File(saved.uri).size };
}
