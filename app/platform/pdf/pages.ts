import type { PDFDocumentProxy } from 'pdfjs-dist';

export type PdfDocument = PDFDocumentProxy;

async function loadReader() {
  // Its worker runs in the page itself: one of its own would need an address that the bundler doesn't give.
  await import('pdfjs-dist/legacy/build/pdf.worker.mjs');
  return import('pdfjs-dist/legacy/build/pdf.mjs');
}

async function read(uri: string): Promise<PdfDocument | null> {
  const reply = await fetch(uri);
  if (!reply.ok) throw new Error(`Không đọc được tệp (${reply.status})`);
  if (reply.headers.get('content-type')?.startsWith('text/html')) return null;
  const { getDocument } = await loadReader();
  return getDocument({ data: await reply.arrayBuffer() }).promise;
}

let last: { uri: string; document: ReturnType<typeof read> } | undefined;

/** Reads a PDF file, once for all its pages; null where the address leads to a web page. */
export function openDocument(uri: string) {
  if (last?.uri === uri) return last.document;
  const document = read(uri);
  last = { uri, document };
  // Another try reads it anew.
  document.catch(() => {
    if (last?.document === document) last = undefined;
  });
  return document;
}

/** Draws a page as wide as its canvas stands; gives what stops it. */
export function drawPage(document: PdfDocument, place: number, canvas: HTMLCanvasElement) {
  let stop = () => {};
  const draw = async () => {
    const page = await document.getPage(place + 1);
    const scale = (canvas.clientWidth * devicePixelRatio) / page.getViewport({ scale: 1 }).width;
    const viewport = page.getViewport({ scale });
    canvas.width = viewport.width;
    canvas.height = viewport.height;
    const drawing = page.render({ canvas, viewport });
    stop = () => drawing.cancel();
    await drawing.promise;
  };
  // Fails if the page is no longer shown, which doesn't matter.
  draw().catch(() => {});
  return () => stop();
}
