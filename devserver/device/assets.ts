/*
 * Answers requests about machines: finding one by tag or ID, finding a location by QR code, moving
 * a machine, reporting it in use, making proposals and searching spare parts. The handlers change
 * the shared park's records in place, so a move made here shows in later answers that read the
 * same park. Machines go out through `sentAsset`, which adds fields worked out from repairs and
 * maintenances.
 */
import type { getDetailDevice } from '@/features/device/assets/requests';
import type { qrCodeScanned } from '@/features/device/home/requests';

import type { Area, ReplyTo } from '../area';
import { Refusal } from '../http';
import { page } from '../records';
import { locations, partTold } from './catalogue';
import { locationOf, parkOf, sentAsset } from './park';

/**
 * Turns a location ID from a request, number or text, into its location. A missing ID becomes NaN,
 * which equals no ID, so it is refused with 404.
 */
const placeWith = (id: unknown) => {
  const location = locationOf(Number(id));
  if (!location) throw new Refusal(404, 'VT_404', 'Không tìm thấy vị trí');
  return location;
};

/** The machines, their locations, and proposals such as scrapping one. */
export const assets: Area = accounts => {
  const park = parkOf(accounts);
  const { assets: machines, parts, proposals, moves } = park;
  return {
    routes: {
      'GET /zund/api/device/vitri': ({ query }) => {
        const location = locations.find(({ qrcode }) => qrcode === query.qrcode_ViTri);
        if (!location) throw new Refusal(404, 'VT_404', 'Không tìm thấy vị trí');
        return { result: location };
      },
      'GET /zund/api/device/taisan': ({ query }): ReplyTo<typeof qrCodeScanned> => ({
        result: machines.all
          .filter(({ soThe_TaiSan }) => soThe_TaiSan === query.soThe_TaiSan)
          .map(asset => sentAsset(park, asset)),
      }),
      'GET /zund/api/device/taisan/:id': ({ params }): ReplyTo<typeof getDetailDevice> => ({
        result: sentAsset(park, machines.find(params.id)),
        listDeNghi: proposals
          .filter(({ id_TaiSan }) => String(id_TaiSan) === params.id)
          .map(({ idLoaiDeNghi, isTiepNhan }) => ({ idLoaiDeNghi, isTiepNhan })),
      }),
      'POST /zund/api/device/taisan/:id': ({ params, body }, user) => {
        const asset = machines.find(params.id);
        // Looked up before anything changes, so an unknown location leaves both the machine and
        // the list of moves untouched.
        const { id_ViTri, tenViTri } = placeWith(body.id_ViTri);
        // Must be built before `Object.assign` below overwrites the old location.
        const move = { id_TaiSan: asset.id_TaiSan, from: asset.id_ViTri, to: id_ViTri };
        if (move.from !== move.to) moves.unshift({ ...move, time: new Date().toISOString(), by: user.hoTen });
        Object.assign(asset, { id_ViTri, nhanVienCapNhat: user.hoTen });
        return { code: 'Thành công', message: `Thiết bị đang ở ${tenViTri}` };
      },
      'POST /zund/api/device/vitri_sudung': ({ body }, user) => {
        const asset = machines.find(body.id_TaiSan);
        const { id_ViTri, tenViTri } = placeWith(body.id_ViTri);
        // Only fills in a location for a machine that has none. Reporting use elsewhere doesn't
        // move it, and nothing is added to `moves`.
        asset.id_ViTri ??= id_ViTri;
        Object.assign(asset, { suDungLuc: new Date().toISOString(), nhanVienCapNhat: user.hoTen });
        return { code: 'Thành công', message: `Đã báo sử dụng tại ${tenViTri}` };
      },
      'POST /zund/api/device/tao-de-nghi': ({ body }) => {
        const { id_TaiSan } = machines.find(body.id_TaiSan);
        proposals.push({ id_TaiSan, idLoaiDeNghi: body.id_LoaiDeNghi, isTiepNhan: undefined });
        return { code: 'Thành công', message: 'Đã gửi đề nghị' };
      },
      'GET /zund/api/device/listphutung': ({ query }) => {
        // Without a search text this is the empty string, which every name contains, so the whole
        // stock is listed.
        const sought = (query.search ?? '').toLowerCase();
        const found = parts.all.filter(({ kyHieu, tenTaiSan }) =>
          `${kyHieu} ${tenTaiSan}`.toLowerCase().includes(sought),
        );
        return { result: page(found, query, 30).map(partTold) };
      },
    },
  };
};
