interface Reply {
  headers: Pick<Headers, 'get'>;
  body: ReadableStream<Uint8Array<ArrayBuffer>> | null;
}

/** Called with the bytes that have come, and all that are to come; 0 where nobody knows. */
export type OnProgress = (loaded: number, total: number) => void;

/** Gives a response piece by piece, as a large file is more than a phone can hold. Resolves to its length. */
export async function eachChunk(
  { headers, body }: Reply,
  take: (chunk: Uint8Array<ArrayBuffer>) => void,
  onProgress: OnProgress = () => {},
): Promise<number> {
  // The length of a packed file is that of what was sent.
  const total = headers.get('content-encoding') ? 0 : Number(headers.get('content-length'));
  const reader = body?.getReader();
  let loaded = 0;
  for (;;) {
    const chunk = (await reader?.read())?.value;
    if (!chunk) break;
    take(chunk);
    loaded += chunk.byteLength;
    onProgress(loaded, total);
  }
  // Over HTTP/2 a phone takes a file for whole whose sender has given up in the middle.
  if (loaded < total) throw new Error('The file has not come whole');
  return loaded;
}
