import { degrees, LineCapStyle, PDFDocument, type PDFPage, rgb } from 'pdf-lib';

import type { PageSize } from '@/platform/pdf';
import { Failure } from '@/services/normalizeError';

import { shownPage } from './shownPage';
import { pathOf, rgbOf } from './strokes';
import type { Drawings } from './types';

async function load(base64: string) {
  const document = await PDFDocument.load(base64, { ignoreEncryption: true }).catch(() => {
    throw new Failure('', 'Tệp PDF này bị hỏng, không mở được');
  });
  // PDF readers would treat the drawings as encrypted too, and not show them. So the user is told before
  // drawing.
  if (document.isEncrypted) throw new Failure('', 'Tệp được bảo vệ, không vẽ lên được');
  return document;
}

const shown = (page: PDFPage) => shownPage(page.getMediaBox(), page.getCropBox(), page.getRotation().angle);

export const pagesOf = async (base64: string): Promise<PageSize[]> =>
  (await load(base64)).getPages().map(page => {
    const { width, height } = shown(page);
    return { width, height };
  });

/** The document with the drawings as part of its pages. */
export async function withDrawings(base64: string, drawings: Drawings): Promise<ArrayBuffer> {
  const document = await load(base64);
  for (const [place, strokes] of Object.entries(drawings)) {
    const page = document.getPage(Number(place));
    const { origin, angle } = shown(page);
    for (const { color, thickness, opacity, points } of strokes)
      page.drawSvgPath(pathOf(points), {
        ...origin,
        rotate: degrees(angle),
        borderColor: rgb(...rgbOf(color)),
        borderWidth: thickness,
        borderOpacity: opacity,
        borderLineCap: LineCapStyle.Round,
      });
  }
  return (await document.save()).buffer as ArrayBuffer;
}
