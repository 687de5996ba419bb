import { LineCapStyle, PDFDocument, rgb } from 'pdf-lib';

import type { PageSize } from '@/platform/pdf';

import { pathOf, rgbOf } from './strokes';
import type { Drawings } from './types';

const load = (base64: string) => PDFDocument.load(base64, { ignoreEncryption: true });

export const pagesOf = async (base64: string): Promise<PageSize[]> =>
  (await load(base64)).getPages().map(page => page.getSize());

/** The document with the drawings as part of its pages. */
export async function withDrawings(base64: string, drawings: Drawings): Promise<ArrayBuffer> {
  const document = await load(base64);
  for (const [place, strokes] of Object.entries(drawings)) {
    const page = document.getPage(Number(place));
    for (const { color, thickness, opacity, points } of strokes)
      page.drawSvgPath(pathOf(points), {
        x: 0,
        y: page.getHeight(),
        borderColor: rgb(...rgbOf(color)),
        borderWidth: thickness,
        borderOpacity: opacity,
        borderLineCap: LineCapStyle.Round,
      });
  }
  return (await document.save()).buffer as ArrayBuffer;
}
