import type { Drawing } from './redraw';

export async function redraw(source: string | ImageBitmap, { region, size = {}, quality }: Drawing) {
  const picture =
    typeof source === 'string' ? await createImageBitmap(await (await fetch(source)).blob()) : source;
  const { left, top, width, height } = region ?? {
    left: 0,
    top: 0,
    width: picture.width,
    height: picture.height,
  };
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(size.width ?? (width * (size.height ?? height)) / height);
  canvas.height = Math.round(size.height ?? (height * canvas.width) / width);
  canvas.getContext('2d')!.drawImage(picture, left, top, width, height, 0, 0, canvas.width, canvas.height);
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
