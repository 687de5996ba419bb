/*
 * Answers the labor-protection requests from sample equipment made up in memory. Calling the area
 * builds the equipment once, and the handlers it returns share those objects, so a change made by
 * a PUT or POST shows in the replies that follow. Equipment holds ids and an index for its kind;
 * names of units, zones and kinds are looked up when a reply is built. Equipment under mandatory
 * inspection is a fixed table of its own that the updates don't touch. The ReplyTo types tie
 * replies to the request functions of the app, so a changed shape there fails to compile here.
 */
import type * as app from '@/features/device/protection/requests';
import type { LaborProtectionCheckLine, PeriodicCheck } from '@/features/device/protection/types';

import type { Area, ReplyTo } from '../area';
import { units } from '../company';
import { day, times } from '../demo';
import { Refusal } from '../http';
import { part, records } from '../records';

/** Fire and safety equipment, with the points that are checked. */
const kinds = [
  {
    ten: 'Bình chữa cháy bột 8 kg',
    lines: [
      'Kim đồng hồ áp suất ở vạch xanh',
      'Chốt an toàn và niêm phong còn nguyên',
      'Vòi phun không nứt, không tắc',
      'Vỏ bình không gỉ sét, móp méo',
      'Đặt đúng vị trí, không bị che khuất',
      'Tem kiểm định còn hạn',
    ],
  },
  {
    ten: 'Bình chữa cháy CO2 5 kg',
    lines: ['Cân đủ trọng lượng', 'Chốt an toàn còn nguyên', 'Loa phun không nứt', 'Tem kiểm định còn hạn'],
  },
  { ten: 'Tủ thuốc sơ cứu', lines: ['Đủ thuốc theo danh mục', 'Thuốc còn hạn dùng', 'Có sổ theo dõi'] },
];

/**
 * Ids run from 1 in the order of the names. The sample equipment computes its zone as a number
 * from 1 to 3, so removing a name here would leave equipment without a zone.
 */
const zones = ['Xưởng may', 'Kho nguyên phụ liệu', 'Nhà ăn'].map((ten_KhuVuc, index) => ({
  id_KhuVuc: index + 1,
  ten_KhuVuc,
}));
/**
 * Highest position number; positions count from 1, both in the sample equipment and in the choices
 * for a transfer.
 */
const POSITIONS = 18;

/**
 * Unit, zone and position are stored as ids, so moving equipment means overwriting these three
 * fields and nothing else.
 */
interface Equipment {
  id_ThietBi: number;
  /**
   * Index in kinds, from 0. Replies carry it plus 1 as id_LoaiThietBi.
   */
  kind: number;
  /** Codes on its own label and on that of its cabinet, which holds several. */
  codes: string[];
  donViID: number;
  id_KhuVuc: number;
  viTri: number;
  tinhTrangSuDung: boolean;
  /**
   * Newest first: the scan reads the first entry as the latest result. Empty for equipment that
   * was never checked.
   */
  checks: PeriodicCheck[];
}

/**
 * Everything derives from the number, so the layout is the same on each start. Number 10, for
 * example, is of kind 0, has the codes PCCC-010 and TU-4, belongs to the second unit, is in zone 1
 * at position 11, and has two passed checks.
 */
const invented = () =>
  times(27, (number): Equipment => {
    // Three consecutive numbers give one of each kind. They also share a cabinet code, a unit and
    // a zone: 4, 5 and 6 are all in TU-2.
    const kind = (number - 1) % 3;
    // Numbers divisible by 4 get no checks, which covers the case of an empty history. A check
    // fails when number plus round is divisible by 5, as in round 2 of number 3, and just then it
    // has a note. Later rounds lie further back, which keeps the newest first.
    const checks = times(number % 4, round => ({
      ngayKiemTra: day(-30 * round - (number % 9)),
      ketQuaKT: (number + round) % 5 !== 0,
      ghiChu: (number + round) % 5 ? '' : `${kinds[kind].lines[0]}: không đạt, đã báo Tổ cơ điện`,
    }));
    // Nine pieces go to each unit, so the 27 need at least three units in the company data.
    return {
      id_ThietBi: number,
      kind,
      codes: [`PCCC-${String(number).padStart(3, '0')}`, `TU-${Math.ceil(number / 3)}`],
      donViID: units[Math.floor((number - 1) / 9)].donViID,
      id_KhuVuc: 1 + (Math.floor((number - 1) / 3) % 3),
      viTri: 1 + (number % POSITIONS),
      tinhTrangSuDung: number % 7 !== 0,
      checks,
    };
  });

/**
 * Resolved for each reply, so names follow a transfer at once. Both ids must exist in units and
 * zones, because the lookups have no fallback.
 */
const placeOf = (equipment: Equipment) => ({
  tenDonVi: units.find(({ donViID }) => donViID === equipment.donViID)!.tenTat,
  ten_KhuVuc: zones.find(({ id_KhuVuc }) => id_KhuVuc === equipment.id_KhuVuc)!.ten_KhuVuc,
});

/** Equipment that has to be registered and inspected by law, by the code on its label. */
const regulated: Record<string, ReplyTo<typeof app.onScanQRCode_ThietBi_ATNN>['results']> = {
  'ATNN-01': [
    {
      TenChiNhanh: units[0].tenTat,
      TenViTri: '2',
      TenTaiSan: 'Nồi hơi đốt củi 500 kg/h',
      NamSanXuat: '2019',
      NgayHetHan: '14/08/2027',
      NgayDangKiem: day(-130),
      TenNhomTS: 'Nồi hơi',
      SoCheTao: 'NH-1907-22',
      NhanSuVanHanh: 'Hà Trọng Nghĩa',
      BangCap: 'Chứng chỉ vận hành nồi hơi',
      GhiChu: 'Xả cặn cuối mỗi ca',
      CanhBao: 'Không vận hành khi áp suất trên 7 bar',
    },
  ],
  'ATNN-02': [
    {
      TenChiNhanh: units[1].tenTat,
      TenViTri: '1',
      TenTaiSan: 'Xe nâng điện 1,5 tấn',
      NamSanXuat: '2021',
      NgayHetHan: undefined,
      NgayDangKiem: undefined,
      TenNhomTS: 'Xe nâng',
      SoCheTao: 'XN-2104',
      NhanSuVanHanh: undefined,
      BangCap: undefined,
      GhiChu: undefined,
      CanhBao: undefined,
    },
  ],
};

const BASE = '/zund/api/labor-protection';

/** Fire and safety equipment, and equipment with mandatory inspections. */
export const protection: Area = () => {
  const equipment = records(invented(), 'id_ThietBi', 'BHLD_404', 'Không tìm thấy thiết bị');
  return {
    routes: {
      // A label code finds one piece, a cabinet code all three in it: TU-2 returns numbers 4, 5
      // and 6. Codes must match exactly, and an unknown one gives an empty list. Equipment without
      // checks is told as not passed.
      [`GET ${BASE}/thietbi`]: ({ query }): ReplyTo<typeof app.laborProtectionScanQRCode> => ({
        listThietBi: equipment.all
          .filter(({ codes }) => codes.includes(query.maThietBi))
          .map(held => ({
            ...part(held, 'id_ThietBi', 'tinhTrangSuDung'),
            ...placeOf(held),
            tenThietBi: kinds[held.kind].ten,
            ketQuaKT: held.checks[0]?.ketQuaKT ?? false,
          })),
      }),
      [`GET ${BASE}/thietbi/:id`]: ({ params }): ReplyTo<typeof app.getLaborProtectionDetail> => {
        const held = equipment.find(params.id);
        // The kind goes out counted from 1, and the request for a blank check sheet subtracts 1
        // again. The first-aid cabinet, index 2, is sent as 3.
        const thietBi = {
          ...part(held, 'id_ThietBi', 'donViID', 'id_KhuVuc', 'viTri'),
          ...placeOf(held),
          id_LoaiThietBi: held.kind + 1,
        };
        return { thietBi, listKiemTra: held.checks };
      },
      [`PUT ${BASE}/thietbi/:id`]: ({ params, body }) => {
        const held = equipment.find(params.id);
        // Changes the shared object itself; other fields in the body are ignored.
        held.tinhTrangSuDung = body.tinhTrangSuDung;
        return { code: 'Thành công', message: 'Đã cập nhật thiết bị' };
      },
      [`GET ${BASE}/dieuchuyen`]: (): ReplyTo<typeof app.getDataLaborProtectionTransfer> => ({
        listDonVi: units.map(({ donViID, tenTat: tenDonVi }) => ({ donViID, tenDonVi })),
        listKhuVuc: zones,
        listViTri: times(POSITIONS, id_ViTri => ({ id_ViTri, tenViTri: `Số ${id_ViTri}` })),
      }),
      [`PUT ${BASE}/dieuchuyen`]: ({ body }) => {
        // The body calls the position id_ViTri, the equipment viTri. All three fields are
        // overwritten, so a request has to carry those that stay the same as well.
        const { donViID, id_KhuVuc, id_ViTri: viTri } = body;
        Object.assign(equipment.find(body.id_ThietBi), { donViID, id_KhuVuc, viTri });
        return { code: 'Thành công', message: 'Đã cập nhật vị trí' };
      },
      // Blank sheet for a kind, with each point preset to not passed. An unknown or missing kind
      // gives an empty list instead of an error.
      [`GET ${BASE}/kiemtra`]: ({ query }): ReplyTo<typeof app.getDataCreateLaborProtectionMaintain> => ({
        listNoiDung: (kinds[Number(query.id_LoaiThietBi) - 1]?.lines ?? []).map(noiDung => ({
          noiDung,
          datKo: false,
          ghiChu: '',
        })),
      }),
      [`POST ${BASE}/kiemtra`]: ({ body }) => {
        const held = equipment.find(body.id_ThietBi);
        const lines: LaborProtectionCheckLine[] = body.listNoiDung;
        // Has to come before the result is computed: every() is true for an empty list, so a sheet
        // without points would count as passed.
        if (!lines.length || lines.some(({ noiDung }) => !noiDung))
          throw new Refusal(400, 'BHLD_400', 'Phiếu kiểm tra không có nội dung');
        // Put in front to keep the newest first. One point that isn't passed fails the whole
        // check. The note joins the remarks, one per row as "point: remark", and leaves out points
        // without one.
        held.checks.unshift({
          ngayKiemTra: new Date().toISOString(),
          ketQuaKT: lines.every(({ datKo }) => datKo),
          ghiChu: lines.flatMap(({ noiDung, ghiChu }) => (ghiChu ? `${noiDung}: ${ghiChu}` : [])).join('\n'),
        });
        return { code: 'Thành công', message: 'Đã lưu lần kiểm tra' };
      },
      [`GET ${BASE}/scan_qr_atnn`]: ({ query }): ReplyTo<typeof app.onScanQRCode_ThietBi_ATNN> => ({
        results: regulated[query.qrCode] ?? [],
      }),
    },
  };
};
