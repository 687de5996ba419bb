import type { PDFDocumentProxy } from 'pdfjs-dist';

export type PdfDocument = PDFDocumentProxy;

async function loadReader() {
  // Its worker runs in the page itself: one of its own would need an address that the bundler doesn't give.
  await import('pdfjs-dist/legacy/build/pdf.worker.mjs');
  return import('pdfjs-dist/legacy/build/pdf.mjs');
}

/** Reads a PDF file; undefined where the address leads to a web page. */
export async function openDocument(uri: string): Promise<PdfDocument | undefined> {
  const reply = await fetch(uri);
  if (!reply.ok) throw new Error(`Không đọc được tệp (${reply.status})`);
  if (reply.headers.get('content-type')?.startsWith('text/html')) return undefined;
  const { getDocument } = await loadReader();
  return getDocument({ data: await reply.arrayBuffer() }).promise;
}

/** Draws a page as wide as its canvas stands; gives what stops it. */
export function drawPage(document: PdfDocument, place: number, canvas: HTMLCanvasElement) {
  let stop = () => {};
  void (async () => {
    const page = await document.getPage(place + 1);
    const scale = (canvas.clientWidth * devicePixelRatio) / page.getViewport({ scale: 1 }).width;
    const viewport = page.getViewport({ scale });
    canvas.width = viewport.width;
    canvas.height = viewport.height;
    const drawing = page.render({ canvas, viewport });
    stop = () => drawing.cancel();
    await drawing.promise;
  })().catch(() => {});
  return () => stop();
}
