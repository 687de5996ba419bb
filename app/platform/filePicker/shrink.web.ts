export async function shrink({ uri }: { uri: string }, side: number, quality: number) {
  const picture = await createImageBitmap(await (await fetch(uri)).blob());
  const scale = Math.min(1, side / Math.max(picture.width, picture.height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(picture.width * scale);
  canvas.height = Math.round(picture.height * scale);
  canvas.getContext('2d')!.drawImage(picture, 0, 0, canvas.width, canvas.height);
  const smaller = await new Promise<Blob>((resolve, reject) =>
    canvas.toBlob(made => (made ? resolve(made) : reject(new Error('No picture'))), 'image/jpeg', quality),
  );
  return { uri: URL.createObjectURL(smaller), size: smaller.size };
}
