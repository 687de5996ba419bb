/*
 * Draws each page as an SVG picture and embeds that picture in the PDF, so the file holds images
 * of text, not text. Lines are broken by counting letters, because SVG text doesn't wrap by
 * itself.
 */
import { Resvg } from '@resvg/resvg-js';
import { join } from 'node:path';
import { PDFDocument } from 'pdf-lib';

const A4 = { width: 595, height: 842 };
const fontFiles = ['Regular', 'Bold'].map(weight =>
  join(__dirname, `../app/assets/fonts/BeVietnamPro-${weight}.ttf`),
);

const escape = (text: string) => text.replace(/[<>&"]/g, letter => `&#${letter.charCodeAt(0)};`);

/** Breaks a text into lines that fit on the page. */
function wrap(text: string, letters = 78): string[] {
  const lines = [''];
  for (const word of text.split(' ')) {
    // A word longer than the limit isn't split but gets a line of its own.
    if ((lines.at(-1) + word).length > letters) lines.push('');
    lines[lines.length - 1] += `${word} `;
  }
  return lines;
}

function paper([title, ...paragraphs]: string[]) {
  const lines = paragraphs.flatMap(paragraph => [...wrap(paragraph), '']);
  // Baselines start at 150 and are 19 apart, so the 37th line, at 834, is the last one above the
  // page's end at 842.
  const texts = lines.map((line, index) => `<text x="56" y="${150 + index * 19}">${escape(line)}</text>`);
  const heading = wrap(title, 48).map(
    (line, index) =>
      `<text x="56" y="${76 + index * 24}" font-size="18" font-weight="bold">${escape(line)}</text>`,
  );
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${A4.width}" height="${A4.height}" font-size="12.5">
    <rect width="100%" height="100%" fill="#fff"/>${heading.join('')}${texts.join('')}</svg>`;
  const font = { fontFiles, defaultFontFamily: 'Be Vietnam Pro' };
  // Makes the picture 952 pixels wide (595 × 1.6); makePdf draws it at A4 size again, so the zoom
  // only adds sharpness.
  return new Resvg(svg, { font, fitTo: { mode: 'zoom', value: 1.6 } }).render().asPng();
}

/** A PDF file with a page for each list of texts, the first of which is its title. */
export async function makePdf(pages: string[][]): Promise<Buffer> {
  const file = await PDFDocument.create();
  for (const texts of pages) {
    const picture = await file.embedPng(paper(texts));
    file.addPage([A4.width, A4.height]).drawImage(picture, A4);
  }
  return Buffer.from(await file.save());
}
