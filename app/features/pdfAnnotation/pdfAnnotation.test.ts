import { decodePDFRawStream, PDFDocument, PDFRawStream } from 'pdf-lib';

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

async function paper() {
  const document = await PDFDocument.create();
  document.addPage([300, 500]);
  document.addPage([600, 400]);
  return document.saveAsBase64();
}

test('strokes become part of their page, measured from its upper left corner', async () => {
  const drawn = await PDFDocument.load(await withDrawings(await paper(), { 1: [stroke] }));
  const drawingOf = (page: number) =>
    drawn.context
      .enumerateIndirectObjects()
      .map(([, object]) => object)
      .filter(object => object instanceof PDFRawStream)
      .map(stream => Buffer.from(decodePDFRawStream(stream).decode()).toString())
      .filter(text => text.includes(`1 0 0 1 0 ${drawn.getPage(page).getHeight()} cm`))
      .join();
  expect(drawingOf(0)).toBe('');
  expect(drawingOf(1)).toContain('10 20 m\n110 20 l');
  expect(drawingOf(1)).toContain('3 w');
  expect(await pagesOf(await paper())).toEqual([
    { width: 300, height: 500 },
    { width: 600, height: 400 },
  ]);
});

test('a colour is read from three or six digits; anything else writes no file', async () => {
  expect(rgbOf('#0D0631')).toEqual([13 / 255, 6 / 255, 49 / 255]);
  expect(rgbOf('#f0a')).toEqual([1, 0, 170 / 255]);
  await expect(withDrawings(await paper(), { 0: [{ ...stroke, color: 'red' }] })).rejects.toThrow(
    'Invalid hex color',
  );
});

test('the eraser takes the strokes it touches; a page is seen whole', () => {
  expect(erased([stroke], { x: 112, y: 26 })).toEqual([]);
  expect(erased([stroke], { x: 10, y: 40 })).toEqual([stroke]);
  expect(fitted({ width: 600, height: 800 }, { width: 390, height: 400 })).toEqual({
    width: 300,
    height: 400,
  });
});
