/*
 * Keeps the records of received machines: lists them by branch, text and date, shows one, and
 * creates, edits and deletes them. The machines themselves live in the park; a record line holds
 * just an asset id, and name and serial number are looked up when a record is opened. Sample
 * records and requests both make their lines through one helper, which looks the asset up first.
 */
import type * as app from '@/features/device/receiving/requests';

import type { Area, ReplyTo } from '../area';
import { branches } from '../company';
import { day, moment, pick, times } from '../demo';
import { Refusal } from '../http';
import { matchesSearch, passes, records } from '../records';
import { parkOf } from './park';

/**
 * The line has an id of its own besides that of the asset. Removing a line goes by the line's id,
 * adding one by the asset's.
 */
interface Line {
  id: number;
  id_TaiSan: number;
}

interface Received {
  id: number;
  maCN: string;
  tenBienBan: string;
  ghiChu: string;
  thoiGianTiepNhan: string;
  lines: Line[];
}

const DAY = 86_400_000;
const BASE = '/zund/api/device';

/** Reasons why machines are returned. */
const returns = [
  'Hãng trả máy sau bảo hành',
  'Nhận lại máy gửi sửa chữa bên ngoài',
  'Nhận lại máy cho chi nhánh khác mượn',
];

/** Records of machines that the branches have received. */
export const receiving: Area = accounts => {
  // Line ids come from the park's counter, while the records are numbered by their own collection.
  const { assets, newId } = parkOf(accounts);
  // Stores the id held by the asset found, not the value that was sent, so later strict
  // comparisons work on the asset's own id.
  const lineOf = (id_TaiSan: unknown): Line => ({ id: newId(), id_TaiSan: assets.find(id_TaiSan).id_TaiSan });
  const received = records(
    times(36, (id): Received => {
      const { maCN, tenCN } = pick(branches, id);
      const count = 1 + (id % 3);
      // Moves the starting point on with each round of the branches, so that the records of a
      // branch don't repeat the same machines: with three lines, turn 1 takes positions 4 to 6 and
      // turn 2 positions 7 to 9.
      const turn = Math.floor(id / branches.length);
      const own = assets.all.filter(({ maChiNhanh }) => maChiNhanh === maCN);
      // New machines have no location yet, and belong to the latest records.
      const bought = id <= branches.length && own.find(({ id_ViTri }) => id_ViTri === null);
      // Record 1 is dated today and has the highest batch number, 36; each further id is a day
      // older, so the list starts out newest first. A record for a new machine has that single
      // line. Without such a machine it falls back to one to three picked ones.
      return {
        id,
        maCN,
        tenBienBan: `Tiếp nhận máy đợt ${37 - id}`,
        ghiChu: `${bought ? 'Máy mua mới' : pick(returns, turn)}, ${tenCN}`,
        thoiGianTiepNhan: day(1 - id, 14),
        lines: bought
          ? [lineOf(bought.id_TaiSan)]
          : times(count, number => lineOf(pick(own, count * turn + number).id_TaiSan)),
      };
    }),
    'id',
    'BB_404',
    'Không tìm thấy biên bản',
  );
  return {
    routes: {
      [`GET ${BASE}/bien-ban-tiep-nhan`]: ({ query }): ReplyTo<typeof app.getListBienBanTiepNhan> => {
        // The end is moved on by a day and compared with "<", so the last day counts in full. The
        // same date twice covers that one day.
        const [from, to] = [moment(query.tuNgay), moment(query.denNgay) + DAY];
        return {
          listChiNhanh: branches,
          result: received
            .page(query, 30, ({ maCN, tenBienBan, ghiChu, thoiGianTiepNhan }) => [
              passes(query.maCN, maCN, '0'),
              matchesSearch(query.search, tenBienBan, ghiChu),
              Date.parse(thoiGianTiepNhan) >= from && Date.parse(thoiGianTiepNhan) < to,
            ])
            .map(({ lines, maCN: _, ...record }) => ({ ...record, soLuong_TiepNhan: lines.length })),
        };
      },
      [`GET ${BASE}/bien-ban-tiep-nhan/:id`]: ({ params }): ReplyTo<typeof app.getBienBanTiepNhanDetail> => {
        const { lines, tenBienBan, ghiChu } = received.find(params.id);
        // Name and serial number are those the asset has now, not a copy from the day of receipt.
        const listBienBan_ChiTiet = lines.map(({ id, id_TaiSan }) => {
          const { tenTaiSan, soMay } = assets.find(id_TaiSan);
          return { id, idTaiSan: id_TaiSan, tenTaiSan, soMay };
        });
        return { result: { tenBienBan, ghiChu }, listBienBan_ChiTiet };
      },
      [`POST ${BASE}/tao-bien-ban-tiep-nhan`]: ({ body }) => {
        const { maCN, tenBienBan, ghiChu, listTaiSan } = body;
        // Goes in front to keep the newest first. The lines are built before the record is
        // inserted, so an asset lookup that throws leaves the list unchanged.
        received.all.unshift({
          id: received.newId(),
          maCN: String(maCN),
          tenBienBan,
          ghiChu,
          thoiGianTiepNhan: new Date().toISOString(),
          lines: listTaiSan.map((asset: Line) => lineOf(asset.id_TaiSan)),
        });
        return { code: 'Thành công', message: `Đã tạo biên bản với ${listTaiSan.length} tài sản` };
      },
      [`PUT ${BASE}/bien-ban-tiep-nhan`]: ({ body }) => {
        const { id, tenBienBan, ghiChu } = body;
        // Title and note are replaced together; branch, time and lines stay as they are.
        Object.assign(received.find(id), { tenBienBan, ghiChu });
        return { code: 'Thành công', message: 'Đã cập nhật biên bản' };
      },
      [`POST ${BASE}/bien-ban-tiep-nhan/:id`]: ({ params, body }) => {
        const { lines } = received.find(params.id);
        // An asset may be in a record once. The comparison is strict, so the id has to arrive as a
        // number.
        if (lines.some(({ id_TaiSan }) => id_TaiSan === body.id_TaiSan))
          throw new Refusal(409, 'BB_409', 'Tài sản đã có trong biên bản');
        lines.push(lineOf(body.id_TaiSan));
        return { code: 'Thành công', message: 'Đã thêm tài sản vào biên bản' };
      },
      [`DELETE ${BASE}/bien-ban-tiep-nhan/:id`]: ({ params, body }) => {
        const record = received.find(params.id);
        // Goes by the id of the line, not of the asset. An id that matches no line leaves the
        // record as it was.
        record.lines = record.lines.filter(({ id }) => id !== body.id_ChiTiet);
        return { code: 'Thành công', message: 'Đã xóa tài sản khỏi biên bản' };
      },
      [`DELETE ${BASE}/xoa-bien-ban`]: ({ body }) => {
        received.remove(body.id_BienBan);
        return { code: 'Thành công', message: 'Đã xóa biên bản' };
      },
    },
  };
};
