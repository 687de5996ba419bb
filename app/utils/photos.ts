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
