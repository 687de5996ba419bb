/** A local file as part of a multipart body. */
export const filePart = async (uri: string, name: string, type: string): Promise<Blob> =>
  // The phones' form data take a file by its address.
  ({ uri, name, type }) as unknown as Blob;
