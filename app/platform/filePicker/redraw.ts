import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { SharedRef } from 'expo-modules-core/types';

/** In pixels. */
export interface Region {
  left: number;
  top: number;
  width: number;
  height: number;
}

export interface Drawing {
  /** The part of the picture that is wanted, where not all of it. */
  region?: Region;
  /** One side alone keeps the proportions. */
  size?: { width?: number; height?: number };
  /** Of the JPEG, 0 to 1. */
  quality: number;
}

/** Writes a picture anew as a JPEG: one of a file, or one held in memory. */
export async function redraw(source: string | SharedRef<'image'>, { region, size, quality }: Drawing) {
  const context = ImageManipulator.manipulate(source);
  if (region)
    context.crop({
      originX: region.left,
      originY: region.top,
      width: region.width,
      height: region.height,
    });
  if (size) context.resize(size);
  const picture = await context.renderAsync();
  const saved = await picture.saveAsync({ compress: quality, format: SaveFormat.JPEG });
  // A whole photo in memory is large; these don't wait until somebody tidies up.
  picture.release();
  context.release();
  const { uri, width, height } = saved;
  return { uri, width, height, size: new File(uri).size };
}
