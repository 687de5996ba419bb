import { maybe } from '@/services/response/responseAs';

export const PREFIX = 'app/features/quality/finalInspection/';

/** The inspection ahead of the final one, and the final one itself. */
export const kinds = [
  { id: 1, name: 'PreFinal' },
  { id: 2, name: 'Final' },
];
/** Name of a kind of inspection; also the type under which its documents are saved. */
export const kindName = (kind: number) => (kind === 1 ? 'PreFinal' : 'Final');

/** What is inspected: a shipment of a PO of an item. */
const plan = {
  maChiNhanh: '',
  tenChiNhanh: '',
  maKhachHang: '',
  tenKhachHang: '',
  maHang: '',
  maHang_ID: 0,
  po: '',
  /** 0 before the first one is planned. */
  lanXuat: 0,
  soLuong_Xuat: 0,
  ngayXuatHang: '',
  soLuong_KeHoach: 0,
  isDouble: false,
};

export const preFinalPlanItem = {
  ...plan,
  loai: 0,
  lanKiemTra: maybe(0),
  ngay_KiemTra: '',
  ketQua_KiemTra_Text: '',
  ketQua_KiemTra_Tong: '',
  tyLe_Loi: '',
};
export type PreFinalPlanItem = typeof preFinalPlanItem;

export const preFinalPlan = { ...plan, loai_KiemTra: 0 };
export type PreFinalPlan = typeof preFinalPlan;

/** The shipment that the inspections on the screen belong to. */
export type Shipment = Pick<PreFinalPlan, 'lanXuat' | 'soLuong_Xuat' | 'ngayXuatHang'>;

/** What the table of samples asks for a shipment of its size, and the defects it allows. */
export const sampleSize = {
  num_SLLayKiem: 0,
  kyHieuMau: '',
  tieuChuanAQL: '',
  num_SoLoiChoPhep_LoiNghienTrong: 0,
  num_SoLoiChoPhep_LoiChinh: 0,
  num_SoLoiChoPhep_LoiPhu: 0,
};
export type SampleSizeReply = typeof sampleSize;

export const storedDefect = {
  ma_Loi: '',
  ten_Loi_TV: '',
  /** Greater than 0 if the defect was found in the requested round. */
  kiemTra_HoanThien_ID: 0,
  ma_ViTri: '',
  loiNghiemTrong: 0,
  loiChinh: 0,
  loiPhu: 0,
};
export type StoredDefect = typeof storedDefect;

export interface PreFinalDefect extends StoredDefect {
  /** Ticked: found in this round. */
  isError: boolean;
}

export const defectLocation = { ma_ViTri: '', ten_ViTri: '' };
export type DefectLocation = typeof defectLocation;

export const roundDocument = { duongDan_File: '', ten_File: '', fileType: '' };
export type RoundDocument = typeof roundDocument;

/** The report settings as saved: `listCheck` has only the items that didn't pass, with "false" or "none". */
export const storedConfig = {
  moTa: '',
  isKiemSauGap: false,
  isKiemSauDongHom: false,
  listCheck: [{ id: 0, name: '', isSelected: '' }],
};
export type StoredConfig = typeof storedConfig;

/** `isSelected`: true passed, false failed, null not judged. */
export interface ChecklistItem {
  id: number;
  name: string;
  isSelected: boolean | null;
}
export interface ReportConfig extends Omit<StoredConfig, 'listCheck'> {
  listCheck: ChecklistItem[];
}

export const storedRound = {
  kiemTra_HoanThien_ID: 0,
  soLuong_Mau: 0,
  soLuong_Dat: 0,
  soLuong_KhongDat: 0,
  tyLe_Loi: 0,
  ghiChu: '',
  soLuong_Thung: maybe(0),
  soLuong_Thung_LayKiem: maybe(0),
  kh_SoThungLayKiem: '',
  kichThuocThung_YC: '',
  kichThuocThung_TT: '',
  kq_KiemTra: maybe(0),
  ketQua_KiemTra: '',
  noiKiemTra: maybe(0),
  ngay_KiemTra: '',
  tenDangNhap_Lap: '',
  ngayLap: '',
  ten_QC: '',
};
export type StoredRound = typeof storedRound;

/** `tenLanKiemTra` is its day, "DD/MM/YYYY". */
export const inspectionRound = { lanKiemTra: 0, tenLanKiemTra: '' };
export type InspectionRoundEntry = typeof inspectionRound;
/** Identifies a round. The ID is needed to load its defects and documents, but the list of rounds lacks it. */
export interface AskedRound {
  lanKiemTra?: number;
  kiemTra_HoanThien_ID?: number;
}

export const roundAlone = {
  LoadSoLuong_LayKiem: sampleSize,
  /** The requested round; empty if there is none. */
  Load_DuLieu: [storedRound],
  Load_TaiLieu: [roundDocument],
  LoadReportConfig: storedConfig,
  LoadDuLieu_Loi: [storedDefect],
};
export const roundDetail = {
  ...roundAlone,
  Load_SoNgayChoPhep: { soNgay: 0 },
  LoadToSanXuat: [{ tenBoPhan: '' }],
  LoadDuLieu_ViTri: [defectLocation],
  /** The newest first. */
  LoadLanKiemTra: [inspectionRound],
};
export type RoundDetail = typeof roundDetail;

export const shipmentRound = {
  /** 0 for one that isn't saved yet. */
  lanXuat: 0,
  soLuong: 0,
  ngayXuatHang: '',
  /** `pO_No`, `iD_ThongTinPO` and `soLuongPO` describe the same lines in the same order, joined by ", ". */
  pO_No: '',
  iD_ThongTinPO: '',
  soLuongPO: '',
  maChiNhanh: '',
  maHang_ID: 0,
  po: '',
};
export interface ShipmentRound extends Readonly<typeof shipmentRound> {
  /** Key that the app generates. */
  seq: string;
  /** 1 where it was added or changed on the phone. */
  isEdit?: number;
}

export const shipmentPOLine = {
  iD_ThongTinPO: '',
  pO_No: '',
  ngay_XuatHang: '',
  /** Quantity on the export list: the maximum for this line. */
  soLuong1: 0,
  /** Suggested quantity for this shipment. */
  soLuong: 0,
  dichDen: '',
  ketQua_KiemTra: '',
};
export type ShipmentPOLine = typeof shipmentPOLine;
