import { decodePDFRawStream, degrees, PDFDocument, PDFRawStream } from 'pdf-lib';

import { pagesOf, withDrawings } from './editPdf';
import { erased, fitted, rgbOf } from './strokes';
import type { Stroke } from './types';

const stroke: Stroke = {
  color: '#0D0631',
  thickness: 3,
  opacity: 0.5,
  points: [
    { x: 10, y: 20 },
    { x: 110, y: 20 },
  ],
};

/** A page is 700 wide and 900 high, of which a part can be seen. */
async function paper(rotation: number) {
  const document = await PDFDocument.create();
  document.addPage([300, 500]);
  const page = document.addPage([700, 900]);
  page.setCropBox(100, 50, 300, 500);
  page.setRotation(degrees(rotation));
  return document;
}

/** Where on paper the only stroke of a document begins. */
function startOfStroke({ context }: PDFDocument) {
  const [drawing] = context
    .enumerateIndirectObjects()
    .flatMap(([, object]) => (object instanceof PDFRawStream ? [object] : []))
    .map(stream => Buffer.from(decodePDFRawStream(stream).decode()).toString())
    .filter(text => text.includes('10 20 m\n110 20 l'));
  return [...drawing.matchAll(/(.*) cm/g)]
    .map(([, matrix]) => matrix.split(' ').map(Number))
    .reduceRight(([x, y], [a, b, c, d, right, up]) => [a * x + c * y + right, b * x + d * y + up], [10, 20])
    .map(Math.round);
}

test.each([
  [0, 300, [110, 530]],
  [90, 500, [120, 60]],
  [180, 300, [390, 70]],
  [-90, 500, [380, 540]],
])('on a page turned by %s degrees strokes lie where they were drawn', async (rotation, width, start) => {
  const document = await (await paper(rotation)).saveAsBase64();
  expect(await pagesOf(document)).toEqual([
    { width: 300, height: 500 },
    { width, height: 800 - width },
  ]);
  const drawn = await PDFDocument.load(await withDrawings(document, { 1: [stroke] }));
  expect(startOfStroke(drawn)).toEqual(start);
});

test('a protected file, in which nobody would see the drawings, is refused before any is made', async () => {
  const document = await paper(0);
  document.context.trailerInfo.Encrypt = document.context.register(document.context.obj({ V: 1 }));
  await expect(pagesOf(await document.saveAsBase64())).rejects.toThrow('bảo vệ');
});

test('a colour is read from three or six digits; anything else writes no file', async () => {
  expect(rgbOf('#0D0631')).toEqual([13 / 255, 6 / 255, 49 / 255]);
  expect(rgbOf('#f0a')).toEqual([1, 0, 170 / 255]);
  const document = await (await paper(0)).saveAsBase64();
  await expect(withDrawings(document, { 0: [{ ...stroke, color: 'red' }] })).rejects.toThrow(
    'Invalid hex color',
  );
});

test('erases only the strokes that are touched, and fits a whole page into the view', () => {
  expect(erased([stroke], { x: 112, y: 26 })).toEqual([]);
  expect(erased([stroke], { x: 60, y: 14 })).toEqual([]);
  expect(erased([stroke], { x: 10, y: 40 })).toEqual([stroke]);
  expect(fitted({ width: 600, height: 800 }, { width: 390, height: 400 })).toEqual({
    width: 300,
    height: 400,
  });
});
