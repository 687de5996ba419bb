/** A photo of a form: picked just now, or one the server holds already. */
export interface Photo {
  id: string | number;
  /** On the phone, or the path the server names. */
  uri: string;
  name?: string;
  type?: string;
  /** In bytes. */
  size?: number;
  saved?: boolean;
  /** As the back end told of it, where it wants that back. */
  record?: object;
}

/** Those that have to go up with the form. */
export const newPhotos = (photos: Photo[]): Photo[] => photos.filter(({ saved }) => !saved);
