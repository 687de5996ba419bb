import { asText } from './common';

type Name = string | null | undefined;

/** Replaces one after the other, in any letter case, and leaves no double blanks behind. */
const shorten = (name: Name, replacements: [long: RegExp, short: string][]): string =>
  replacements
    .reduce((text, [long, short]) => text.replace(long, short), asText(name))
    .replace(/\s{2,}/g, ' ')
    .trim();

/** Shortens the name of a branch or unit. */
export default function replaceChiNhanh(name: Name): string {
  return shorten(name, [
    [/- Xưởng SX/gi, ' '],
    [/- CN/gi, ' '],
    [/may/gi, ' '],
    [/công ty/gi, ' '],
    [/sản xuất/gi, ' '],
    [/cp/gi, ' '],
    [/chi nhánh/gi, ' '],
    [/giải pháp/gi, ' '],
    [/công nghệ/gi, ' '],
  ]);
}

/** Shortens the name of a party cell. */
export const replaceChiBo = (name: Name): string =>
  shorten(name, [
    [/chi bộ/gi, ' '],
    [/khối/gi, ' '],
  ]);

/** Shortens the name of a sewing team; the blank before its number stays. */
export const replaceToMay = (name: Name): string =>
  asText(name).toLowerCase().replace('tổ may', '').replace('tổ', '');

/** Shortens a job title. */
export const replaceChucVu = (name: Name): string =>
  shorten(name, [
    [/nhân viên/gi, ''],
    [/phó phòng/gi, 'PP'],
    [/trưởng phòng/gi, 'TP'],
    [/phó giám đốc/gi, 'PGĐ'],
    [/giám đốc/gi, 'GĐ'],
    [/trưởng nhóm/gi, 'TN'],
  ]);

/** Texts of the digital office. */
export const replaceVanPhongSo = (name: Name): string => shorten(name, [[/văn bản/gi, 'vb']]);
