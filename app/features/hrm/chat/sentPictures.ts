/** Pictures that went out from this phone lie there still: by the server's address, so that they needn't come back. */
export const sentPictures = new Map<string, string>();
