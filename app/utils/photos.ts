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
 * The new photos that still have to be saved. `saved` are the versions of the row that got no response, but whose
 * other input is saved. Their photos are, too, unless there are fewer: some may have been left out. A number
 * alone proves nothing, as a colleague may have added photos.
 */
export const unsavedPhotos = <P extends Photo>(
  { savedImages, localImages }: Pictured<P>,
  saved: readonly Pictured[],
): P[] => {
  const sent = saved
    .filter(version => savedImages.length >= version.savedImages.length + version.localImages.length)
    .flatMap(version => version.localImages.map(({ id }) => id));
  return localImages.filter(({ id }) => !sent.includes(id));
};
