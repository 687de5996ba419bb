/** A photo of a form: picked just now, or one the server holds already. */
export interface Photo {
  id: string | number;
  /** Address on the phone, or the path that the server returns. */
  uri: string;
  name?: string;
  type?: string;
  /** In bytes. */
  size?: number;
  saved?: boolean;
  /** The photo's record from the back end, if it has to be sent back. */
  record?: object;
}

/** Photos that have to be uploaded with the form. */
export const newPhotos = (photos: Photo[]): Photo[] => photos.filter(({ saved }) => !saved);

/** Photos of a row whose back end doesn't say which new photo a saved one was. */
interface Pictured<P = Photo> {
  savedImages: readonly P[];
  localImages: readonly P[];
}

/**
 * The new photos that still have to be saved. `unconfirmed` are the versions of the row that were sent without a
 * response: each was saved with all of its photos or not at all, so their number tells.
 */
export const unsavedPhotos = <P extends Photo>(
  { savedImages, localImages }: Pictured<P>,
  unconfirmed: readonly Pictured[],
): P[] => {
  const saved = unconfirmed
    .filter(sent => savedImages.length >= sent.savedImages.length + sent.localImages.length)
    .flatMap(sent => sent.localImages.map(({ id }) => id));
  return localImages.filter(({ id }) => !saved.includes(id));
};
