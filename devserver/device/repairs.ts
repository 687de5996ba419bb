/*
 * Handles machine faults from report to finished repair, for two API versions on one list. Each
 * repair carries its version, and lookups keep the two apart, while the steps behind the addresses
 * are shared. A repair starts as asked, then goes to begun and done; until it has ended, spare
 * parts can be issued to it from stock or put back. Replies translate the same record into the
 * field names and state numbers of the version that asks.
 */
import type {
  getDeviceErrorHistoryDetail,
  getListTypeRepair,
  getRepairDetail,
} from '@/features/device/repairs/requests';

import type { Area, ReplyTo } from '../area';
import { Refusal } from '../http';
import { norms, partTold } from './catalogue';
import { locationOf, parkOf, type Repair } from './park';

type State = Repair['state'];

/**
 * The first number is the state's id in version 1, the second in version 2: begun is 16 there and
 * 2 here. The reports use the first number and the name too. The Record type demands an entry for
 * each state.
 */
export const states: Record<State, [first: number, second: number, name: string]> = {
  asked: [15, 1, 'Chờ sửa chữa'],
  begun: [16, 2, 'Đang sửa chữa'],
  done: [17, 3, 'Hoàn thành'],
  cancelled: [18, 4, 'Đã hủy'],
};
/**
 * Turns a number sent by a client back into a state: 3 in version 2 is done. In version 1, 3
 * matches nothing and gives undefined, which go() refuses.
 */
const stateWith = (version: 1 | 2, id: number) =>
  (Object.keys(states) as State[]).find(state => states[state][version - 1] === id);

const done = (message: string) => ({ code: 'Thành công', message });

/** Machine faults and their repairs, on the addresses of both API versions. */
export const repairs: Area = accounts => {
  const park = parkOf(accounts);
  // The collection is renamed because this area is itself called repairs; all.all is therefore the
  // plain array in it.
  const { assets, repairs: all, newId, takeParts, putBack } = park;

  // A repair of the other version is answered as if it didn't exist.
  const find = (version: 1 | 2, id: unknown) => {
    const repair = all.find(id);
    if (repair.version !== version) throw new Refusal(404, 'SC_404', 'Không tìm thấy phiếu sửa chữa');
    return repair;
  };
  // Used where parts are issued or put back: these may change while a repair is asked or begun,
  // but not after it has ended.
  const open = (version: 1 | 2, id: unknown) => {
    const repair = find(version, id);
    if (repair.state === 'done' || repair.state === 'cancelled')
      throw new Refusal(409, 'SC_409', 'Phiếu sửa chữa đã kết thúc');
    return repair;
  };
  // Compared as text, because the asset id comes from the query. The order of the list is kept,
  // with new reports first.
  const of = (version: 1 | 2, id: string) =>
    all.all.filter(repair => repair.version === version && String(repair.id_TaiSan) === id);

  // The place is the one stored with the repair, not where the machine is now. An unknown place
  // gives an empty name.
  const common = ({ id_TaiSan, id_ViTri }: Repair) => {
    const { tenTaiSan, soMay } = assets.find(id_TaiSan);
    return { tenTaiSan, soMay, tenViTri: locationOf(id_ViTri)?.tenViTri ?? '' };
  };
  const asRequest = (repair: Repair): ReplyTo<typeof getDeviceErrorHistoryDetail>['result'] => ({
    ...common(repair),
    id_YeuCau: repair.id,
    iddmTrangThai: states[repair.state][0],
    tenTrangThai: states[repair.state][2],
    moTaLoi: repair.fault,
    thoiGianYeuCau: repair.asked,
    hoTenNhanVien: repair.askedBy,
    th_ThoiGianHoanThanh: repair.ended,
    ghiChu: repair.note ?? '',
  });
  // The single note of a repair goes out as xacNhan_QC here and as ghiChu in version 1. The branch
  // is the one that owns the machine.
  const asRepair = (repair: Repair): ReplyTo<typeof getRepairDetail>['result'] => ({
    ...common(repair),
    maChiNhanh: assets.find(repair.id_TaiSan).maChiNhanh,
    id_SuaChua: repair.id,
    trangThai: states[repair.state][1],
    ten_TrangThai: states[repair.state][2],
    loiThuongGap: repair.fault,
    thoiGianYeuCau: repair.asked,
    thoiGianBatDau: repair.begun,
    thoiGianKetThuc: repair.ended,
    xacNhan_QC: repair.note ?? '',
  });

  // Shared by both versions: the caller supplies what differs, and this fills in the rest.
  const add = (
    repair: Pick<Repair, 'version' | 'fault' | 'norms' | 'askedBy'>,
    body: { id_TaiSan: unknown; id_ViTri: unknown },
  ) => {
    // Asset and location are both looked up before the first change, so a refused report leaves
    // the machine and the list untouched.
    const asset = assets.find(body.id_TaiSan);
    const location = locationOf(Number(body.id_ViTri));
    if (!location) throw new Refusal(400, 'SC_400', 'Thiết bị chưa có vị trí');
    // A machine without a location gets the one where the fault was reported.
    asset.id_ViTri ??= location.id_ViTri;
    // Begins without times or a mechanic; go() fills these in as the state advances.
    all.all.unshift({
      ...repair,
      id: newId(),
      id_TaiSan: asset.id_TaiSan,
      id_ViTri: location.id_ViTri,
      state: 'asked',
      asked: new Date().toISOString(),
      begun: null,
      ended: null,
      mechanic: '',
      note: '',
      parts: [],
    });
    return done(`Đã báo sửa chữa ${asset.soMay}`);
  };
  // Allows two steps: asked to begun, which records the start and who started it, and begun to
  // done, which records the end. Skipping from asked to done, repeating a step, cancelling or
  // sending an unknown number is refused with 409.
  const go = (repair: Repair, state: State | undefined, note: string, mechanic: string) => {
    const now = new Date().toISOString();
    if (state === 'begun' && repair.state === 'asked') Object.assign(repair, { begun: now, mechanic });
    else if (state === 'done' && repair.state === 'begun') repair.ended = now;
    else throw new Refusal(409, 'SC_409', 'Trạng thái sửa chữa đã thay đổi');
    // The state is written last because the conditions above test the old one. The note replaces
    // the previous note at each step.
    Object.assign(repair, { state, note });
    return done(states[state][2]);
  };
  const takeBack = (repair: Repair, id: unknown) => {
    // Ids are compared as text, since one version sends them in the body and the other in the
    // address.
    const index = repair.parts.findIndex(part => String(part.id) === String(id));
    // Without this check, splice would take an index of -1 as the last part and put back the wrong
    // one.
    if (index < 0) throw new Refusal(404, 'PT_404', 'Không tìm thấy phụ tùng');
    repair.parts.splice(index, 1).forEach(putBack);
    return done('Đã xóa phụ tùng');
  };
  // The field with the quantity is khoiLuong in version 1 and soLuong_ThucTe in version 2, so its
  // name is passed in. The parts are taken from stock before any is added to the repair; if that
  // throws, the repair stays as it was.
  const issue = (repair: Repair, wanted: Record<string, unknown>[], field: string) => {
    repair.parts.push(
      ...takeParts(wanted.map(({ kyHieu, [field]: quantity }) => ({ kyHieu, quantity: Number(quantity) }))),
    );
    return done('Đã cấp phụ tùng');
  };

  // Both lists cut their own pages, of 30 rows in version 1 and 50 in version 2. Pages count from
  // 1: page 2 in version 1 skips the first 30 rows.
  return {
    routes: {
      'GET /zund/api/device/suachua': ({ query }) => ({
        result: of(1, query.id_TaiSan)
          .map(asRequest)
          .slice(30 * (Number(query.page) - 1), 30 * Number(query.page)),
      }),
      'POST /zund/api/device/suachua': ({ body }, { hoTen: askedBy }) =>
        add({ version: 1, fault: body.moTaLoi, norms: [], askedBy }, body),
      'GET /zund/api/device/suachua/:id': ({ params }): ReplyTo<typeof getDeviceErrorHistoryDetail> => {
        const repair = find(1, params.id);
        return {
          result: asRequest(repair),
          listCapPhuTung: repair.parts.map(used => ({
            ...partTold(used.part),
            id_CapPhuTung: used.id,
            khoiLuong: used.quantity,
          })),
        };
      },
      'PUT /zund/api/device/suachua/:id': ({ params, body }, user) =>
        go(find(1, params.id), stateWith(1, body.iddmTrangThai), body.ghiChu, user.hoTen),
      'POST /zund/api/device/suachua/:id': ({ params, body }) =>
        issue(open(1, params.id), body.listPhuTung, 'khoiLuong'),
      'DELETE /zund/api/device/suachua/:id': ({ params, body }) =>
        takeBack(open(1, params.id), body.id_CapPhuTung),

      'GET /zund/api/device/v2/list-dinh-muc-sua-chua': ({ query }): ReplyTo<typeof getListTypeRepair> => ({
        result: norms
          .filter(({ id_NhomTaiSan }) => String(id_NhomTaiSan) === query.id_NhomTaiSan)
          .map(({ id_NhomTaiSan: _, ...norm }) => norm),
      }),
      // Status 3 returns finished repairs; any other returns all that aren't finished.
      'GET /zund/api/device/v2/sua-chua': ({ query }) => ({
        result: of(2, query.id_TaiSan)
          .filter(({ state }) => (query.trangThai === '3') === (state === 'done'))
          .map(asRepair)
          .slice(50 * (Number(query.page) - 1), 50 * Number(query.page)),
      }),
      'POST /zund/api/device/v2/sua-chua': ({ body }, { hoTen: askedBy }) => {
        // Just the ids are taken from the request; the norms stored with the repair come from the
        // catalogue. Unknown ids drop out, and the order is that of the catalogue.
        const chosen = norms.filter(({ id_DinhMucTime_SC: id }) =>
          body.listDinhMucThoiGian.some(
            (norm: { id_DinhMucTime_SC: number }) => norm.id_DinhMucTime_SC === id,
          ),
        );
        if (!chosen.length) throw new Refusal(400, 'SC_400', 'Chưa chọn lỗi');
        // Version 2 has no free description, so the names of the chosen faults, joined by commas,
        // become the fault text.
        const fault = chosen.map(({ loiThuongGap }) => loiThuongGap).join(', ');
        return add({ version: 2, fault, norms: chosen, askedBy }, body);
      },
      'GET /zund/api/device/v2/sua-chua/:id': ({ params }): ReplyTo<typeof getRepairDetail> => {
        const repair = find(2, params.id);
        return {
          result: asRepair(repair),
          listSuaChua_PhuTung: repair.parts.map(used => ({
            ...partTold(used.part),
            id_SuaChua_PT: used.id,
            soLuong_ThucTe: used.quantity,
          })),
        };
      },
      'PUT /zund/api/device/v2/sua-chua/:id': ({ params, body }, user) =>
        go(find(2, params.id), stateWith(2, body.trangThai), body.xacNhan_QC, user.hoTen),
      'POST /zund/api/device/v2/sua-chua/:id': ({ params, body }) =>
        issue(open(2, params.id), body.listSuaChua_PhuTung, 'soLuong_ThucTe'),
      'DELETE /zund/api/device/v2/xoa-phu-tung-sua-chua/:id': ({ params }) => {
        // The address names the part alone, so the repair that holds it is searched for first,
        // across both versions. open() then refuses one of version 1 or one that has ended.
        const repair = all.all.find(({ parts }) => parts.some(({ id }) => String(id) === params.id));
        return takeBack(open(2, repair?.id), params.id);
      },
    },
  };
};
