import type { Drawing } from './redraw';

interface Size {
  width: number;
  height: number;
}

/** Never larger than it is. */
export function sizeWithin(room: Size, { width, height }: Size): Size {
  const scale = Math.min(room.width / width, room.height / height, 1);
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}

export async function redraw(
  source: string | ImageBitmap,
  { region, size, within, turned, quality }: Drawing,
) {
  const picture =
    typeof source === 'string' ? await createImageBitmap(await (await fetch(source)).blob()) : source;
  const { left, top, width, height } = region ?? {
    left: 0,
    top: 0,
    width: picture.width,
    height: picture.height,
  };
  const drawing = size ?? sizeWithin(within ?? { width, height }, { width, height });
  const canvas = document.createElement('canvas');
  canvas.width = turned ? drawing.height : drawing.width;
  canvas.height = turned ? drawing.width : drawing.height;
  const context = canvas.getContext('2d')!;
  if (turned) {
    context.translate(canvas.width, 0);
    context.rotate(Math.PI / 2);
  }
  context.drawImage(picture, left, top, width, height, 0, 0, drawing.width, drawing.height);
  const drawn = await new Promise<Blob>((resolve, reject) =>
    canvas.toBlob(made => (made ? resolve(made) : reject(new Error('No picture'))), 'image/jpeg', quality),
  );
  return {
    uri: URL.createObjectURL(drawn),
    width: canvas.width,
    height: canvas.height,
    size: drawn.size,
  };
}
