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
  // If the response is compressed, `content-length` isn't the size of the file.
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
  // Over HTTP/2, phones don't notice if the server stops in the middle of a file.
  if (loaded < total) throw new Error('The file has not come whole');
  return loaded;
}
