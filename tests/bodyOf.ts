/** Body of a response, in chunks of these lengths. */
export function bodyOf(...lengths: number[]) {
  const chunks = lengths.map(length => new Uint8Array(length));
  const read = async () => ({ value: chunks.shift(), done: !chunks.length });
  return { getReader: () => ({ read }) } as unknown as ReadableStream<Uint8Array<ArrayBuffer>>;
}
