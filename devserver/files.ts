/*
 * Answers requests for pictures and videos without a store of photos. A route turns the file name
 * into a word and a size, `show` has `picture` draw them as an SVG, and the response carries the
 * rendered PNG. The video routes send one sample file whatever the name.
 */
import { Resvg } from '@resvg/resvg-js';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

import type { Area } from './area';
import type { Person } from './company';
import { answered, type Handler, sendFile } from './http';

const colours = ['#2085ef', '#00AC7B', '#f58d34', '#7e00e6', '#e6007e', '#0b7222'];
const font = join(__dirname, '../app/assets/fonts/BeVietnamPro-Bold.ttf');
/**
 * Drops the characters that could end the text element or make the SVG invalid, rather than
 * encoding them.
 */
const escape = (text: string) => text.replace(/[<>&"]/g, '');

/** A picture with a word on it, in place of the photos of the real file server. */
export function picture(text: string, width: number, height: number) {
  // The same text gets the same colour each time: "TH" has the codes 84 and 72, and 156 % 6 = 0
  // picks the first.
  const colour = colours[[...text].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % colours.length];
  // The smaller font size wins, so that text fits both ways: nine letters at 900 × 360 get 900 /
  // 6.84 ≈ 132 rather than 144, while "TH" at 160 × 160 gets 64 rather than 105.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <rect width="100%" height="100%" fill="${colour}"/>
    <text x="50%" y="50%" dy=".35em" text-anchor="middle" font-weight="bold"
      font-size="${Math.min(width / (text.length * 0.76), height / 2.5)}" fill="#fff">${escape(text)}</text></svg>`;
  return new Resvg(svg, { font: { fontFiles: [font], defaultFontFamily: 'Be Vietnam Pro' } })
    .render()
    .asPng();
}

/** The same short video under every name. */
const video: Handler = async ({ headers, response }) =>
  sendFile(response, headers, 'video/mp4', await readFile(join(__dirname, 'media/sample.mp4')));

/** Initials such as "TH" for Trần Thu Hà. */
const initialsOf = ({ hoDem, ten }: Person) => hoDem.split(' ').at(-1)![0] + ten[0];

export const files: Area = accounts => {
  const show =
    (describe: (name: string) => [text: string, width: number, height: number]): Handler =>
    ({ params, response }) => {
      response.writeHead(200, { 'content-type': 'image/png', 'cache-control': 'max-age=3600' });
      response.end(picture(...describe(params.name.replace(/\.\w+$/, ''))));
      return answered;
    };
  return {
    open: {
      'GET /office_files/avatars/:name': show(name => {
        const account = accounts.of(name);
        // A name without an account shows its last two characters, which keeps the initials of a
        // chat group, such as "M5", whole.
        return [account ? initialsOf(account.person) : name.slice(-2), 160, 160];
      }),
      'GET /office_files/covers/:name': show(() => ['QELOffice', 900, 360]),
      'GET /office_files/ma_hang/:name': show(name => [name, 600, 400]),
      'GET /office_files/posts/:name': show(name => [name, 900, 700]),
      'GET /office_files/app_icons/:name': show(name =>
        name === 'play_video' ? ['▶', 320, 200] : [name, 160, 160],
      ),
      'GET /office_files/y_tuong/:name': video,
      'GET /office_files/update_cccd/hdsd/:name': video,
      'GET /office_files/huong_dan/confirm_code/:name': show(name => [`Bước ${name.slice(1)}`, 600, 400]),
    },
  };
};
