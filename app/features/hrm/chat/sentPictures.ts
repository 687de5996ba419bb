/** Files of pictures that were sent from this phone, by their URL, so that they needn't be downloaded. */
export const sentPictures = new Map<string, string>();
