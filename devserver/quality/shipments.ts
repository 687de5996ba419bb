import type { StoredConfig, StoredRound } from '@/features/quality/finalInspection/types';

import { shared } from '../area';
import { branchesSewing, customers, inspector, items, leavesIn, orderLines } from '../company';
import { day, pick, times } from '../demo';
import { records } from '../records';
import { errors } from './catalogue';

/** POs, their shipments and the inspections of those. */

/** True for POs of which one shipment has already left: every third one except the first. */
const hasBegun = (number: number) => number > 1 && number % 3 === 1;

const destinations = ['Hamburg', 'Rotterdam', 'Osaka'];

/** POs. Each has several destinations, with one line for each. */
export const orders = items.flatMap(({ maHang_ID, maHang, tenKhachHang, pos }, number) =>
  pos.map((po, index) => {
    const { maCN: maChiNhanh, tenCN: tenChiNhanh } = pick(branchesSewing(maHang), number);
    const pieces = orderLines
      .filter(({ po_No }) => po_No === po)
      .reduce((sum, line) => sum + line.soLuong, 0);
    const soLuong1 = pieces / destinations.length;
    return {
      maChiNhanh,
      tenChiNhanh,
      maHang,
      maHang_ID,
      po,
      tenKhachHang,
      maKhachHang: `KH${customers.indexOf(tenKhachHang) + 1}`,
      soLuong_KeHoach: pieces,
      isDouble: false,
      lines: destinations.map((dichDen, line) => ({
        soLuong1,
        dichDen,
        iD_ThongTinPO: `${1000 * maHang_ID + 100 * index + line + 1}`,
        pO_No: `${po}-${line + 1}`,
        // Computed on each access, as the process may keep running past midnight.
        get ngay_XuatHang() {
          return day(leavesIn(po) + 7 * (line - Number(hasBegun(2 * number + index))));
        },
      })),
    };
  }),
);
export type Order = (typeof orders)[number];

export interface StoredShipment {
  maChiNhanh: string;
  maHang_ID: number;
  po: string;
  lanXuat: number;
  soLuong: number;
  ngayXuatHang: string;
  pO_No: string;
  iD_ThongTinPO: string;
  soLuongPO: string;
}

/** Initial shipments, with one line each. The remaining lines aren't planned yet. */
const firstShipments = (): StoredShipment[] =>
  orders.flatMap(({ maChiNhanh, maHang_ID, po, lines }, number) =>
    lines.slice(0, hasBegun(number) ? 2 : 1).map((line, index) => ({
      maChiNhanh,
      maHang_ID,
      po,
      lanXuat: index + 1,
      soLuong: line.soLuong1,
      ngayXuatHang: line.ngay_XuatHang,
      pO_No: line.pO_No,
      iD_ThongTinPO: line.iD_ThongTinPO,
      soLuongPO: String(line.soLuong1),
    })),
  );

interface Found {
  ma_Loi: string;
  ma_ViTri: string;
  loiNghiemTrong: number;
  loiChinh: number;
  loiPhu: number;
}

export interface Inspection extends StoredRound {
  po: string;
  lanXuat: number;
  /** 1 for the pre-final inspection, 2 for the final one. */
  loai: number;
  lanKiemTra: number;
  found: Found[];
  documents: { duongDan_File: string; ten_File: string; fileType: string }[];
  config: StoredConfig;
}

/** Initial inspections: some shipments have failed today; those that have left passed both inspections. */
const firstInspections = (): Inspection[] =>
  orders.flatMap(({ po, lines: [line] }, number) => {
    if (number % 3 === 0) return [];
    const fails = number % 3 === 2;
    const inspected = hasBegun(number) ? day(leavesIn(po) - 8, 9) : day(0, 9);
    const size = sampleFor(line.soLuong1);
    const failed = fails ? 7 : 1;
    const { hoTen, tenDangNhap } = inspector(number);
    return times(hasBegun(number) ? 2 : 1, (loai): Inspection => ({
      po,
      lanXuat: 1,
      loai,
      lanKiemTra: 1,
      kiemTra_HoanThien_ID: 2 * number + loai,
      soLuong_Mau: size.num_SLLayKiem,
      soLuong_Dat: size.num_SLLayKiem - failed,
      soLuong_KhongDat: failed,
      tyLe_Loi: Math.round((failed / size.num_SLLayKiem) * 10_000) / 100,
      ghiChu: '',
      soLuong_Thung: 40,
      soLuong_Thung_LayKiem: 6,
      kh_SoThungLayKiem: '3, 9, 14, 22, 31, 38',
      kichThuocThung_YC: '60x40x35',
      kichThuocThung_TT: '60x40x35',
      kq_KiemTra: Number(!fails),
      ketQua_KiemTra: String(!fails),
      noiKiemTra: 1,
      ngay_KiemTra: inspected,
      ngayLap: inspected,
      ten_QC: hoTen,
      tenDangNhap_Lap: tenDangNhap,
      found: errors.slice(number, number + 2).map(({ codeItem }, index) => ({
        ma_Loi: codeItem,
        ma_ViTri: String(index + 1),
        loiNghiemTrong: 0,
        loiChinh: fails ? 4 - index : 1 - index,
        loiPhu: index,
      })),
      documents: [],
      config: {
        moTa: fails ? 'Nhiều lỗi đường may ở thân trước' : 'Hàng đạt yêu cầu',
        isKiemSauGap: true,
        isKiemSauDongHom: false,
        listCheck: fails ? [{ id: 15, name: 'Chỉ', isSelected: 'false' }] : [],
      },
    }));
  });

const PASSED = 1;

/** Planned shipments and their inspections. The warehouse only sends what has passed. */
export const shipmentsOf = shared(() => {
  const inspections = records(
    firstInspections(),
    'kiemTra_HoanThien_ID',
    'PF_404',
    'Không tìm thấy lần kiểm',
  );
  const plan = {
    shipments: firstShipments(),
    inspections,
    of: (po: string) => plan.shipments.filter(held => held.po === po),
    /** Inspection rounds of a shipment, newest first. */
    roundsOf: (po: string, lanXuat: unknown, loai?: unknown) =>
      inspections.all
        .filter(
          held => held.po === po && held.lanXuat === Number(lanXuat) && (!loai || held.loai === Number(loai)),
        )
        .sort((a, b) => b.kiemTra_HoanThien_ID - a.kiemTra_HoanThien_ID),
    isReleased: (po: string, lanXuat: unknown) => plan.roundsOf(po, lanXuat, 2).at(0)?.kq_KiemTra === PASSED,
    /** Number of pieces of a PO that may leave. */
    released: (po: string) =>
      plan
        .of(po)
        .filter(({ lanXuat }) => plan.isReleased(po, lanXuat))
        .reduce((sum, { soLuong }) => sum + soLuong, 0),
  };
  return plan;
});

/**
 * Samples by shipment size: maximum number of pieces, code letter, sample size, and allowed major and minor
 * defects.
 */
const samples: [upTo: number, letter: string, size: number, major: number, minor: number][] = [
  [50, 'D', 8, 0, 1],
  [90, 'E', 13, 1, 1],
  [150, 'F', 20, 1, 2],
  [280, 'G', 32, 2, 3],
  [500, 'H', 50, 3, 5],
  [1200, 'J', 80, 5, 7],
  [3200, 'K', 125, 7, 10],
  [Infinity, 'L', 200, 10, 14],
];

export function sampleFor(pieces: number) {
  const [, kyHieuMau, size, major, minor] = samples.find(([upTo]) => pieces <= upTo)!;
  return {
    num_SLLayKiem: size,
    kyHieuMau,
    tieuChuanAQL: 'AQL 2.5/4.0',
    num_SoLoiChoPhep_LoiNghienTrong: 0,
    num_SoLoiChoPhep_LoiChinh: major,
    num_SoLoiChoPhep_LoiPhu: minor,
  };
}

export const locations = ['Thân trước', 'Thân sau', 'Tay', 'Cổ', 'Lai', 'Túi'].map((ten_ViTri, index) => ({
  ma_ViTri: String(index + 1),
  ten_ViTri,
}));
