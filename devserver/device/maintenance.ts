/*
 * Answers requests about maintenances: dates noted by hand, the older history and the newer
 * version with levels and spare parts. Both versions lie in one list in the shared park; `of`
 * separates them by `version`, and `asLine` and `asMaintenance` give each its own shape. A
 * maintenance is planned, begun and then ended, which is told by whether `begun` and `ended` are
 * null. Updates pass through `open` and then `go`, while spare parts move between the store and
 * the record by `takeParts` and `putBack`.
 */
import type {
  getDeviceMantainHistoryDetail,
  getListLinhKienBaoDuong,
  getMantainDetailVersionSecond,
} from '@/features/device/maintenance/requests';

import type { Area, ReplyTo } from '../area';
import { moment } from '../demo';
import { Refusal } from '../http';
import { page } from '../records';
import { jobsOf, partTold } from './catalogue';
import { type Maintenance, parkOf, type UsedPart } from './park';

/**
 * Gives null for a missing, empty or zero time. Text that isn't a date makes `toISOString` throw.
 */
const isoOf = (time: unknown) => (time ? new Date(time as string | number).toISOString() : null);
const done = (message: string) => ({ code: 'Thành công', message });
/**
 * Adds up units and not lines: 2 of one part and 3 of another give 5, and no parts give 0.
 */
const quantityOf = (parts: UsedPart[]) => parts.reduce((sum, { quantity }) => sum + quantity, 0);

/** The app doesn't show these fields, but sends them back with the record. */
const unread = { isGuiYC: false, isLanHai: false };

/** Planned and past maintenances, on the addresses of both API versions. */
export const maintenance: Area = accounts => {
  // `all` is the collection with its lookups, and `all.all` the array inside it.
  const { assets, maintenances: all, notedDates, parts, newId, takeParts, putBack } = parkOf(accounts);
  // Maintenances of one machine in one version, latest planned first. `filter` makes a new array,
  // so sorting doesn't reorder the shared one.
  const of = (version: 1 | 2, id: string) =>
    all.all
      .filter(held => held.version === version && String(held.id_TaiSan) === id)
      .sort((a, b) => Date.parse(b.planned) - Date.parse(a.planned));
  // Guards both PUT routes: once an end is set, they refuse further changes with 409.
  const open = (id: unknown) => {
    const held = all.find(id);
    if (held.ended) throw new Refusal(409, 'BD_409', 'Bảo dưỡng đã hoàn thành');
    return held;
  };

  // The generated records name a mechanic even for a maintenance that is only planned, so the name
  // is held back until it has begun. The jobs are listed only after the end, as one text joined
  // with commas.
  const asLine = (held: Maintenance): ReplyTo<typeof getDeviceMantainHistoryDetail>['result'] => {
    const { tenTaiSan, soMay, id_NhomTaiSan } = assets.find(held.id_TaiSan);
    const jobs = jobsOf(id_NhomTaiSan).map(({ tenCongViec }) => tenCongViec);
    return {
      tenTaiSan,
      soMay,
      id_LichBaoDuong_ChiTiet: held.id,
      ngayKeHoach: held.planned,
      noiDung_BaoDuong: held.ended ? jobs.join(', ') : '',
      nguoi_ThucHien: held.begun || held.ended ? held.mechanic : '',
      thoiGianBatDau: held.begun,
      thoiGianHoanThanh: held.ended,
      ghiChu: held.note,
    };
  };
  // Both ID fields carry the same value, because the park keeps a maintenance as a single record.
  const asMaintenance = (held: Maintenance): ReplyTo<typeof getMantainDetailVersionSecond>['result'] => {
    const { tenTaiSan, soMay, id_NhomTaiSan, id_TaiSan } = assets.find(held.id_TaiSan);
    return {
      tenTaiSan,
      soMay,
      id_NhomTaiSan,
      id_TaiSan,
      id_BaoDuong_CT: held.id,
      id_BaoDuong: held.id,
      id_CapBD: held.level,
      capBD: `Bảo dưỡng cấp ${held.level}`,
      ngayBaoDuong: held.planned,
      batDauBD: held.begun,
      ketThucBD: held.ended,
      ...unread,
      soLuongYC: quantityOf(held.parts),
      ghiChu: held.note,
      hoTen_NhanVienBD: held.mechanic,
    };
  };
  // Overwrites all four fields, and a missing time becomes null. A caller that wants to keep an
  // old value must pass it in. The message depends on whether an end is now set.
  const go = (held: Maintenance, begun: unknown, ended: unknown, note: string, mechanic: string) => {
    Object.assign(held, { begun: isoOf(begun), ended: isoOf(ended), note, mechanic });
    return done(held.ended ? 'Đã hoàn thành bảo dưỡng' : 'Đã bắt đầu bảo dưỡng');
  };

  return {
    routes: {
      'GET /zund/api/device/mantain_update': ({ query }) => {
        const noted = notedDates.all
          .filter(({ id_TaiSan }) => String(id_TaiSan) === query.id_TaiSan)
          .map(({ id, thoiGian }) => ({ id, thoiGian }));
        // A machine without noted dates gets a list with a single null, not an empty list.
        return { result: noted.length ? noted : [null] };
      },
      'POST /zund/api/device/mantain_update': ({ body }) => {
        // A date without a time counts as midnight in Vietnam, so it is stored as 17:00 UTC of the
        // day before.
        const time = moment(body.ngay_BaoDuong);
        if (Number.isNaN(time)) throw new Refusal(400, 'BD_400', 'Ngày bảo dưỡng không hợp lệ');
        const { id_TaiSan } = assets.find(body.id_TaiSan);
        // `newId` also numbers repairs, maintenances and used parts, so an ID from it occurs only
        // once among them.
        notedDates.all.unshift({ id: newId(), id_TaiSan, thoiGian: new Date(time).toISOString() });
        return done('Đã thêm ngày bảo dưỡng');
      },
      'DELETE /zund/api/device/mantain_update': ({ body }) => {
        notedDates.remove(body.id);
        return done('Đã xóa ngày bảo dưỡng');
      },

      'GET /zund/api/device/mantain_history': ({ query }) => ({
        result: page(of(1, query.id_TaiSan).map(asLine), query, 30),
      }),
      'GET /zund/api/device/mantain_history/:id': ({
        params,
      }): ReplyTo<typeof getDeviceMantainHistoryDetail> => {
        const held = all.find(params.id);
        return {
          result: asLine(held),
          listNoiDungBaoDuong: jobsOf(assets.find(held.id_TaiSan).id_NhomTaiSan),
        };
      },
      // Fields that aren't sent stay unchanged.
      'PUT /zund/api/device/mantain_history/:id': ({ params, body }, user) => {
        const held = open(params.id);
        // `thoiGianHoanThanh` needs no default, since `open` has made sure that there is no end
        // yet. The defaults replace only missing fields: a null sent as the start clears it.
        const { thoiGianBatDau = held.begun, thoiGianHoanThanh, ghiChu = held.note } = body;
        return go(held, thoiGianBatDau, thoiGianHoanThanh, ghiChu, user.hoTen);
      },

      'GET /zund/api/device/v3/bao-duong': ({ query }) => ({
        result: page(of(2, query.id_TaiSan).map(asMaintenance), query, 30),
      }),
      'POST /zund/api/device/v3/bao-duong/': ({ body }) => {
        const { id_TaiSan, soMay } = assets.find(body.id_TaiSan);
        // Version 2 makes it appear in the list of this version only. If the planned time has
        // already passed, `sentAsset` reports the machine as waiting for maintenance at once.
        all.all.unshift({
          id: newId(),
          version: 2,
          id_TaiSan,
          level: body.id_CapBD,
          planned: isoOf(body.ngayBaoDuong)!,
          begun: null,
          ended: null,
          mechanic: '',
          note: '',
          parts: [],
        });
        return done(`Đã lên kế hoạch bảo dưỡng ${soMay}`);
      },
      'GET /zund/api/device/v3/bao-duong/:id': ({
        params,
      }): ReplyTo<typeof getMantainDetailVersionSecond> => {
        // Each part is sent with the ID of its use here, not of the kind of part, because the
        // route that removes a part looks for that ID.
        const held = all.find(params.id);
        return {
          result: asMaintenance(held),
          listLinhKienYeuCau: held.parts.map(({ id, part, quantity }) => ({
            ...partTold(part),
            id,
            soLuongYC: quantity,
          })),
          listCongViec: jobsOf(assets.find(held.id_TaiSan).id_NhomTaiSan),
        };
      },
      'PUT /zund/api/device/v3/bao-duong/:id': ({ params, body }, user) =>
        go(open(params.id), body.batDauBD, body.ketThucBD, body.ghiChu, user.hoTen),
      'DELETE /zund/api/device/v3/bao-duong/:id': ({ params }) => {
        // Read before the removal, since the parts to return are known only from this record.
        const { ended, parts: used } = all.find(params.id);
        // Parts that a finished maintenance has used can't be returned to the store.
        if (!ended) used.forEach(putBack);
        all.remove(params.id);
        return done('Đã xóa bảo dưỡng');
      },

      'GET /zund/api/device/v3/linh-kien-bao-duong': ({
        query,
      }): ReplyTo<typeof getListLinhKienBaoDuong> => ({
        result: parts.all
          .filter(({ id_NhomTaiSan }) => String(id_NhomTaiSan) === query.id_NhomTaiSan)
          .map(part => ({ ...partTold(part), id_CapBD: Number(query.id_CapBD), soLuong_YeuCau: 0 })),
      }),
      'POST /zund/api/device/v3/linh-kien-bao-duong': ({ body }) => {
        const wanted: { kyHieu: string; soLuong_YeuCau: unknown }[] = body.listLinhKienYeuCau;
        // The maintenance is looked up before `takeParts` runs, so a failed lookup leaves the
        // stock alone. `takeParts` checks all lines before it lowers any stock: asking for 13 of a
        // part with 12 left refuses the whole request. A quantity that isn't a number becomes NaN
        // and is refused too.
        all.find(body.id_BaoDuong_CT).parts.push(
          ...takeParts(
            wanted.map(({ kyHieu, soLuong_YeuCau }) => ({
              kyHieu,
              quantity: Number(soLuong_YeuCau),
            })),
          ),
        );
        return done('Đã thêm phụ tùng');
      },
      'DELETE /zund/api/device/v3/linh-kien-bao-duong': ({ body }) => {
        // The request names only the used part, so the maintenance that holds it is searched for
        // first. The comparison is strict, so the ID must be sent as a number.
        const held = all.all.find(({ parts: used }) => used.some(({ id }) => id === body.id));
        const { parts: used } = all.find(held?.id);
        // `splice` returns what it cuts out, so just this part goes back to the store, with its
        // full quantity. With a `held` found above, `findIndex` can't give -1, which would cut out
        // the last part instead.
        used
          .splice(
            used.findIndex(({ id }) => id === body.id),
            1,
          )
          .forEach(putBack);
        return done('Đã xóa phụ tùng');
      },
    },
  };
};
