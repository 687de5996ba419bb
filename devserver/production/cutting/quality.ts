/*
 * Answers the requests for the quality checks of lays: listing lays in a state, showing one lay,
 * and posting a first or second check. Results and counts are kept in maps by lay id, filled with
 * sample data at the start, while the lays come from the cutting room's shared records. A first
 * check needs a lay in the waiting state, and confirming it moves the lay to the checked state,
 * where a second check is accepted. The checked state after spreading is also the waiting state
 * for cutting, so the two checks follow one another.
 */
import type * as app from '@/features/production/cutting/quality/requests';
import type { LayCheck } from '@/features/production/cutting/quality/types';

import { type Area, type ReplyTo, withRight } from '../../area';
import { Refusal } from '../../http';
import { listOf } from '../../office/calendar/entries';
import { keep } from '../../uploads';
import { type Lay, type LayState, roomOf } from './room';

const VIEW = 'cutQualityView';

/**
 * Each group has ten ids, so more than ten names in a group would make ids collide. With `from` at
 * 100, the second group gets group id 101 and its criteria get 110 to 113.
 */
const criteria = (from: number, groups: Record<string, string[]>) =>
  Object.entries(groups).flatMap(([tenNhomTieuChi, names], group) =>
    names.map((tenTieuChi, index) => ({
      idTieuChi: from + 10 * group + index,
      tenTieuChi,
      id_NhomTieuChi: from + group,
      tenNhomTieuChi,
    })),
  );

/**
 * The two checks of a lay (after spreading and after cutting), with the lay's states before and after, and the
 * criteria.
 */
const kinds = {
  kiem_trai: {
    waiting: 1,
    checked: 3,
    confirmed: 'xac_nhan_kiem_trai',
    criteria: criteria(100, {
      'Chuẩn bị': ['Đúng vật tư, đúng màu', 'Đúng sơ đồ và khổ vải'],
      'Trải vải': ['Mép vải thẳng', 'Không căng, không chùng', 'Đủ số lá', 'Không lẫn ánh màu'],
    }),
  },
  kiem_cat: {
    waiting: 3,
    checked: 5,
    confirmed: 'xac_nhan_kiem_cat',
    criteria: criteria(200, {
      'Đường cắt': ['Đúng dấu bấm', 'Mép cắt không xơ', 'Lá trên và lá dưới bằng nhau'],
      'Bán thành phẩm': ['Đủ chi tiết', 'Đánh số đúng thứ tự'],
    }),
  },
} as const;
type Kind = keyof typeof kinds;

/** A criterion as the app posts it. */
interface Result {
  id_TieuChi: number;
  ketQua: number;
  ghiChu: string;
  noiDungKhacPhuc: string;
}

interface Check {
  results: Result[];
  files: LayCheck['files'];
  ketQua?: number;
  second?: { ketQua: number; ghiChu: string };
}

/**
 * Serves as the default for lays without counts and as the list of fields read from a posted
 * check, so the app must also send any key added here.
 */
const noCounts = {
  chieuCaoLopVai: 0,
  soChiTietChinh_KiemCat: 0,
  soChiTietPhu_KiemCat: 0,
  soBTP_Loi_KiemCat: 0,
  tiLeLoi_KiemCat: 0,
};
type Counts = typeof noCounts;

/** Result of a past check: every third lay failed at first, and half of those were corrected. */
function pastCheck(kind: Kind, { idThuTuTrai }: Lay): Check {
  // The third criterion is the one that fails: 110 after spreading, 202 after cutting. Lay 3 fails
  // without a correction, lay 6 fails and gets a second result because 6 is also even, and lay 4
  // passes.
  const failed = idThuTuTrai % 3 === 0 ? kinds[kind].criteria[2].idTieuChi : undefined;
  return {
    results: kinds[kind].criteria.map(({ idTieuChi }) => ({
      id_TieuChi: idTieuChi,
      ketQua: Number(idTieuChi !== failed),
      ghiChu: idTieuChi === failed ? 'Lệch 3 mm ở đầu bàn' : '',
      noiDungKhacPhuc: idTieuChi === failed ? 'Chỉnh lại trước khi cắt tiếp' : '',
    })),
    files: [],
    ketQua: Number(!failed),
    second: failed && idThuTuTrai % 2 === 0 ? { ketQua: 1, ghiChu: 'Đã chỉnh' } : undefined,
  };
}

/** Checks of the lays, after spreading and after cutting. */
export const quality: Area = accounts => {
  const { lays, layRow } = roomOf(accounts);
  const checks: Record<Kind, Map<number, Check>> = { kiem_trai: new Map(), kiem_cat: new Map() };
  const counted = new Map<number, Counts>();
  for (const lay of lays.all) {
    if (lay.trangThai >= 3) checks.kiem_trai.set(lay.idThuTuTrai, pastCheck('kiem_trai', lay));
    if (lay.trangThai >= 5) checks.kiem_cat.set(lay.idThuTuTrai, pastCheck('kiem_cat', lay));
    const parts = {
      soChiTietChinh_KiemCat: 40,
      soChiTietPhu_KiemCat: 60,
      soBTP_Loi_KiemCat: 1,
      tiLeLoi_KiemCat: 1,
    };
    if (lay.trangThai >= 3)
      counted.set(lay.idThuTuTrai, { ...noCounts, chieuCaoLopVai: 12, ...(lay.trangThai >= 5 && parts) });
  }

  const checkOf = (kind: Kind, { idThuTuTrai }: Lay): Check =>
    checks[kind].get(idThuTuTrai) ?? { results: [], files: [] };
  const resultsOf = (lay: Lay) => {
    const [spread, cut] = [checkOf('kiem_trai', lay), checkOf('kiem_cat', lay)];
    return {
      ketQua_KiemTrai: spread.ketQua,
      ketQua_KiemTrai_Lan2: spread.second?.ketQua,
      ketQua_KiemCat: cut.ketQua,
      ketQua_KiemCat_Lan2: cut.second?.ketQua,
    };
  };

  /** Returns the check that a step belongs to. Refused if the lay isn't in the right state. */
  const open = (statusKiem: string, id: unknown, state: 'waiting' | 'checked') => {
    // The step may carry a prefix before the kind, so 'xac_nhan_kiem_cat' and 'kiem_cat' both give
    // `kiem_cat`.
    const kind = (Object.keys(kinds) as Kind[]).find(name => statusKiem.endsWith(name));
    if (!kind) throw new Refusal(400, 'KT_400', 'Bước kiểm không hợp lệ');
    const lay = lays.find(id);
    if (lay.trangThai !== kinds[kind][state])
      throw new Refusal(409, 'KT_409', 'Lần trải này đã được xử lý, vui lòng tải lại');
    return { kind, lay, check: checkOf(kind, lay) };
  };
  /** These photos replace all previous ones, as the app sends saved photos again under their names. */
  const filesOf = (files: unknown, lanKiem: 1 | 2): LayCheck['files'] =>
    listOf(files as File | File[] | undefined).map(file => {
      // The criterion and the action are the third and fourth parts of the name: 'a@b@112@c@d'
      // gives criterion 112 and action 'c'.
      const [, , id_TieuChi, type_Action] = file.name.split('@');
      const fileUri = keep(file);
      return {
        id: fileUri,
        id_TieuChi: Number(id_TieuChi),
        type_Action,
        lanKiem,
        fileUri,
        fileName: file.name,
        mime: file.type,
      };
    });
  const resultOf = (text: string) => {
    // Tested before the conversion because `Number('')` is 0, which would turn a missing result
    // into a failed one.
    if (!['0', '1'].includes(text)) throw new Refusal(400, 'KT_400', 'Chưa có kết quả chung');
    return Number(text);
  };

  return {
    holders: { QEL000102: [VIEW] },
    routes: {
      'GET /zund/api/cutting/checks/lays': withRight(
        VIEW,
        ({ query }): ReplyTo<typeof app.getListThuTuTrai_KiemTrai> => {
          // The zone is added so that the range doesn't depend on the server's own time zone:
          // 08:00 in the query means 01:00 UTC.
          const [from, to] = [query.startDate, query.endDate].map(text =>
            Date.parse(`${text.replace(' ', 'T')}+07:00`),
          );
          return lays.all
            .filter(({ trangThai, ngayTrai }) => {
              const time = Date.parse(ngayTrai);
              return String(trangThai) === query.iTrangThai && time >= from && time <= to;
            })
            .map(lay => {
              const { maChiNhanh: _, ...row } = layRow(lay);
              return { ...row, ...resultsOf(lay) };
            });
        },
      ),
      'GET /zund/api/cutting/checks': withRight(
        VIEW,
        ({ query }): ReplyTo<typeof app.getChiTiet_KiemChatLuong> => {
          const kind = query.status_view as Kind;
          const lay = lays.find(query.idThuTuTrai);
          const { results, files, ketQua: ketQuaTong } = checkOf(kind, lay);
          const { tiLeLoi_KiemCat: _, ...counts } = counted.get(lay.idThuTuTrai) ?? noCounts;
          return {
            lstTieuChi: kinds[kind].criteria.map(criterion => {
              // The list follows the criteria, not the saved results, so a lay without a check
              // still shows them all, with no result and empty notes.
              const held = results.find(({ id_TieuChi }) => id_TieuChi === criterion.idTieuChi);
              const { ketQua, ghiChu = '', noiDungKhacPhuc = '' } = held ?? {};
              return {
                ...criterion,
                ketQua,
                ghiChu,
                noiDungKhacPhuc,
                ketQuaTong,
                trangThai: lay.trangThai,
              };
            }),
            files,
            main: {
              idThuTuTrai: lay.idThuTuTrai,
              ...resultsOf(lay),
              ...counts,
              ghiChu_KiemTrai_Lan2: checkOf('kiem_trai', lay).second?.ghiChu ?? '',
              ghiChu_KiemCat_Lan2: checkOf('kiem_cat', lay).second?.ghiChu ?? '',
            },
          };
        },
      ),
      'POST /zund/api/cutting/checks': withRight(VIEW, ({ body }) => {
        const { kind, lay } = open(body.statusKiem, body.idThuTuTrai, 'waiting');
        // Built completely before anything is stored, so a refused overall result leaves the
        // earlier check as it was.
        const check: Check = {
          results: JSON.parse(body.dataPost),
          ketQua: resultOf(body.ketQuaTong),
          files: filesOf(body.files, 1),
        };
        checks[kind].set(lay.idThuTuTrai, check);
        const fields = Object.keys(noCounts) as (keyof Counts)[];
        const counts = Object.fromEntries(fields.map(field => [field, Number(body[field])]));
        // Replaces all counts of the lay, so the check after cutting has to send `chieuCaoLopVai`
        // again, or it becomes NaN.
        counted.set(lay.idThuTuTrai, counts as Counts);
        // Without the confirming step the check is only saved: the lay keeps its waiting state,
        // and posting again replaces the check.
        if (body.statusKiem === kinds[kind].confirmed) lay.trangThai = kinds[kind].checked as LayState;
      }),
      'POST /zund/api/cutting/checks/second': withRight(VIEW, ({ body }) => {
        // A second spreading check is possible only until the cutting check is confirmed, as the
        // lay then goes from state 3 to 5.
        const { check } = open(body.statusKiem, body.idThuTuTrai, 'checked');
        check.second = { ketQua: resultOf(body.ketQuaTong), ghiChu: body.ghiChu };
        // Photos of the first check stay; only those of an earlier second check are replaced.
        check.files = [...check.files.filter(({ lanKiem }) => lanKiem === 1), ...filesOf(body.files, 2)];
      }),
    },
  };
};
