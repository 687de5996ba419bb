/*
 * Answers the app's label checks from generated data. A posted photo is turned into text lines by
 * its file name or size and laid out over its pixel size. The app works out its own percentage and
 * posts it back, and that becomes a check. The reports read the same in-memory list, which starts
 * again with generated checks whenever `labels` is called.
 */
import type * as app from '@/features/quality/labels/requests';
import type { LabelReportDetail } from '@/features/quality/labels/types';

import { type Area, type ReplyTo, type UserHandler, withRight } from '../area';
import { inspector, units } from '../company';
import { day, pick, times } from '../demo';
import { Refusal } from '../http';
import { page, passes } from '../records';
import { keep } from '../uploads';
import { linesOn, recognized, sizeOf } from './labelPictures';

const commonErrors = ['Sai cỡ', 'Sai thành phần vải', 'Sai chính tả', 'Thiếu dòng', 'Mờ chữ', ''];

interface Check extends LabelReportDetail {
  id: number;
  madonvi: string;
  /** ID of the session and file name of the photo; missing for generated checks. */
  photo?: string;
}

/**
 * The same number gives the same check. Number 13, for instance, passes `day` -2 and 7 + 4 = 11.
 * An error text is set only below 100 percent.
 */
const check = (number: number): Check => {
  const { maNS, hoTen } = inspector(number);
  const percent = pick([100, 98, 100, 91, 100, 74], number);
  return {
    id: number,
    maNS,
    hoTen,
    percentCorrect: String(percent),
    madonvi: pick(units, number * number).maDonVi,
    createdAt: day(-Math.floor(number / 6), 7 + (number % 9)),
    textError: percent < 100 ? pick(commonErrors.slice(0, 5), number) : '',
  };
};

export const labels: Area = () => {
  // `save` replaces this array, so handlers must read the variable on each request and not hold on
  // to the array.
  let checks = times(130, check);
  let saved = 1000;

  const save: UserHandler = ({ body }, { maNS, hoTen, maDonVi }) => {
    keep(body.file);
    const id = saved++;
    // Generated checks have no `photo`, so the filter below can't remove them.
    const photo = `${body.session_id} ${body.file.name}`;
    // The app sends the same label again when it has more data: the new check replaces the previous one.
    checks = checks.filter(other => other.photo !== photo);
    // Samples are only kept for comparison and aren't listed as checks.
    if (body.isMau !== 'true')
      checks.unshift({
        id,
        photo,
        maNS,
        hoTen,
        madonvi: maDonVi,
        textError: body.textError,
        percentCorrect: body.percent,
        createdAt: new Date().toISOString(),
      });
    // Samples use up an ID too, although nothing is listed under it.
    return { results: { id } };
  };

  const routes: Record<string, UserHandler> = {
    'POST /zund/api/qc/labels/check': async ({
      body,
    }): Promise<ReplyTo<typeof app.onCheckImageLayoutMac>> => {
      if (!(body?.file instanceof File)) throw new Refusal(400, 'LM_400', 'Không đọc được ảnh');
      const [width, height] = sizeOf(Buffer.from(await body.file.arrayBuffer()));
      // With an unknown name, a size of 100001 bytes leaves 1 when divided by 4 and gives the
      // 'BLEECH' label.
      return recognized(linesOn(body.file), width, height);
    },
    'POST /zund/api/qc/labels': save,
    'GET /zund/api/qc/labels/errors': (): { results: ReplyTo<typeof app.getListError> } => ({
      results: commonErrors.map(text => ({ text })),
    }),
    'GET /zund/api/qc/labels/report': (): { results: ReplyTo<typeof app.getReportMain> } => ({
      results: units.map(({ tenDonVi, maDonVi }) => {
        const own = checks.filter(({ madonvi }) => madonvi === maDonVi);
        // The percentages are stored as text, so without `Number` they would be joined and not
        // added.
        const sum = own.reduce((total, { percentCorrect }) => total + Number(percentCorrect), 0);
        // A unit without checks gets `null`, as 0 / 0 would give `NaN`.
        return {
          tenDonViCha: tenDonVi,
          madonvi: maDonVi,
          avgPercent: own.length ? sum / own.length : null,
          soLanKiem: own.length,
        };
      }),
    }),
    'GET /zund/api/qc/labels/report/checks': ({
      query,
    }): { results: ReplyTo<typeof app.getReportDetail> } => ({
      results: page(
        checks.filter(({ madonvi }) => passes(query.lst_dv, madonvi)),
        query,
        30,
      ).map(({ id: _id, madonvi: _unit, photo: _, ...check }) => check),
    }),
  };

  // Wrapping the whole table here puts new entries in `routes` behind the same right.
  return {
    routes: Object.fromEntries(
      Object.entries(routes).map(([name, handler]) => [name, withRight('layoutMacView', handler)]),
    ),
    holders: { QEL000102: ['layoutMacView'] },
  };
};
