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
  size?: { width: number; height: number };
  /** The whole picture becomes no larger than this, in its own proportions. */
  within?: { width: number; height: number };
  /** Turns the result clockwise by 90 degrees. */
  turned?: boolean;
  /** Of the JPEG, 0 to 1. */
  quality: number;
}

const finite = (length: number) => (Number.isFinite(length) ? length : undefined);

/** Writes a picture anew as a JPEG: one of a file, or one held in memory. */
export async function redraw(
  source: string | SharedRef<'image'>,
  { region, size, within, turned, quality }: Drawing,
) {
  // Decoded at full size, a photo of 50 megapixels takes 200 MB.
  const context = ImageManipulator.manipulate(
    source,
    within && { maxWidth: finite(within.width), maxHeight: finite(within.height) },
  );
  if (region)
    context.crop({
      originX: region.left,
      originY: region.top,
      width: region.width,
      height: region.height,
    });
  if (size) context.resize(size);
  if (turned) context.rotate(90);
  const picture = await context.renderAsync();
  const saved = await picture.saveAsync({ compress: quality, format: SaveFormat.JPEG });
  // A whole photo takes much memory: it is released now, not only when the garbage collector runs.
  picture.release();
  context.release();
  const { uri, width, height } = saved;
  return { uri, width, height, size: new File(uri).size };
}
