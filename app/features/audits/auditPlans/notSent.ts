import type { Photo } from '@/utils/photos';

/** Of photos as they go up, those that weren't among the ones stored before: the others would be there twice. */
export const notSent = <P extends object>(photos: readonly P[], sent: readonly P[] = [], content: keyof P) =>
  photos.filter(photo => !sent.some(other => other[content] === photo[content]));

/** New photos of a row that are among its stored ones, by their names: each stands for one. */
export function storedAmong<P extends Photo>({
  savedImages,
  localImages,
}: Record<'savedImages' | 'localImages', P[]>) {
  const names = savedImages.map(({ name }) => name);
  return localImages.filter(({ name }) => {
    const place = name ? names.indexOf(name) : -1;
    if (place >= 0) names.splice(place, 1);
    return place >= 0;
  });
}
