export const filePart = async (uri: string, name: string, type: string): Promise<Blob> =>
  new File([await (await fetch(uri)).blob()], name, { type });
