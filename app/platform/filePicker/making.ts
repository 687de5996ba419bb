/** Photos that the user has chosen and that are still being made smaller. */
const making = new Set<Promise<unknown>>();

export function beingMade<T>(photos: Promise<T>): Promise<T> {
  making.add(photos);
  const end = () => making.delete(photos);
  photos.then(end, end);
  return photos;
}

/** None where there is nothing to wait for; else resolves when all are in the hands of who asked for them. */
export const photosToCome = (): Promise<void> | undefined => {
  if (!making.size) return undefined;
  return Promise.allSettled(making)
    .then(() => new Promise<void>(resolve => setTimeout(resolve)))
    .then(photosToCome);
};
