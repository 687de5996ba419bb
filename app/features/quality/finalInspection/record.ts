/*
 * Turns plans, shipments and the form of a round into the flat records that the back end expects.
 * The small queries are building blocks: `detailQuery`, `saveRecord` and `reportOf` spread them
 * and then set further fields, so the order of the spreads matters. Quantities are typed as text
 * in the form and become numbers only here. Nothing is sent from here.
 */
import dayjs, { formatDate, parseDate } from '@/utils/dates';
import { checkAnd_GetNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { configToStore } from './checklist';
import type { DetailQuery, SampleQuery, ShipmentQuery } from './requests';
import { type RoundForm, sampleFigures } from './round';
import {
  type AskedRound,
  type InspectionRoundEntry,
  kindName,
  type PreFinalPlan,
  type RoundDetail,
  type SampleSizeReply,
  type Shipment,
  type StoredRound,
} from './types';
import { FAILED, foundOf, isCounted, severities } from './verdict';

/** Builds the requests about inspections. */

const DAY = 'YYYY-MM-DD';
/**
 * Rounds are named by day: "24/12/2026" becomes "2026-12-24" in `dayOf`.
 */
const NAME = 'DD/MM/YYYY';
export const today = () => dayjs().format(DAY);
/** The day that a round is named after; empty where it has no name. */
export const dayOf = ({ tenLanKiemTra }: InspectionRoundEntry) =>
  parseDate(tenLanKiemTra, NAME)?.format(DAY) ?? '';

export const shipmentQuery = (
  { maChiNhanh, maHang_ID, po }: PreFinalPlan,
  { lanXuat }: Shipment,
): ShipmentQuery => ({ maChiNhanh, maHang_ID, po, byLanXuat: lanXuat });

/** The table of samples has one part for single inspections and one for double ones. */
export const sampleQuery = (
  { maKhachHang, isDouble }: PreFinalPlan,
  { soLuong_Xuat }: Shipment,
): SampleQuery => ({
  sl_DonHang: soLuong_Xuat,
  maKhachHang,
  byLoai: isDouble ? 2 : 1,
  showBtnSave: true,
  bisDouble: isDouble,
});

/** Identifies a round, whichever screen it is opened from. */
export const roundName = (plan: PreFinalPlan, { lanXuat }: Shipment, lanKiemTra: number) =>
  phrase`${kindName(plan.loai_KiemTra)} · ${plan.maHang} · PO: ${plan.po} · Lần xuất ${lanXuat} · Lần kiểm ${lanKiemTra}`;

/**
 * The fields after the spreads must stay there: `sampleQuery` sets `byLoai` to the part of the
 * sample table and `showBtnSave` to true, while this request needs the kind of inspection and
 * false. A round without number and ID is asked for with 0, and its document key is then "0".
 */
export const detailQuery = (
  plan: PreFinalPlan,
  shipment: Shipment,
  { lanKiemTra: byLanKiem = 0, kiemTra_HoanThien_ID = 0 }: AskedRound,
): DetailQuery => ({
  ...sampleQuery(plan, shipment),
  ...shipmentQuery(plan, shipment),
  maHang: plan.maHang,
  byLoai: plan.loai_KiemTra,
  showBtnSave: false,
  byLanKiem,
  kiemTra_HoanThien_ID,
  ma_TaiLieu: String(kiemTra_HoanThien_ID),
  ma_LoaiTaiLieu: kindName(plan.loai_KiemTra),
});

export interface RoundToStore {
  plan: PreFinalPlan;
  shipment: Shipment;
  sample: SampleSizeReply;
  /** The round being corrected; missing for a new one. */
  stored?: StoredRound;
  /** The round that was on the screen when the form was opened. */
  selected?: InspectionRoundEntry;
  /** Date of the inspection, "YYYY-MM-DD". */
  daNgayKiem: string;
  /** Name of the inspector. */
  sTen_QC: string;
}

/**
 * Serves both new and corrected rounds; `stored` alone decides which. With it the record carries
 * the saved ID, creator and creation day; without it the ID is 0, the creator empty and the day
 * today.
 */
export function saveRecord(
  round: RoundForm,
  { plan, shipment, sample, stored, selected, daNgayKiem, sTen_QC }: RoundToStore,
) {
  // These four are taken out because they are sent in another form or, like the documents, not in
  // this record at all. The remaining fields pass through, so a field added to `RoundForm` ends up
  // in the request.
  const { defects, documents, reportConfig, noiKiemTra, ...fields } = round;
  const id = stored?.kiemTra_HoanThien_ID ?? 0;
  // Later keys win: the typed `soLuong_Mau` "50" from `fields` is replaced by the number 50
  // further down. With 3 failed pieces, `sampleFigures` adds 47 good ones and a rate of 6. A saved
  // defect stays in `listLoi` even with counts of 0, which is how its removal is reported; a new
  // one needs a count. The verdict goes out twice, as the number `iKQ_KiemTra` and as the boolean
  // `ketQua_KiemTra`, both from the same field.
  return {
    ...fields,
    ...shipmentQuery(plan, shipment),
    ...sampleFigures(round),
    listLoi: defects
      .filter(defect => defect.kiemTra_HoanThien_ID > 0 || isCounted(defect))
      .map(({ kiemTra_HoanThien_ID, ma_Loi, ma_ViTri, loiNghiemTrong, loiChinh, loiPhu }) => ({
        bTonTai: kiemTra_HoanThien_ID > 0,
        ma_Loi,
        ma_ViTri,
        loiNghiemTrong,
        loiChinh,
        loiPhu,
      })),
    bThem: !stored,
    bSua: !!stored,
    byMucDo_ChonAQL: 1,
    byLoai: plan.loai_KiemTra,
    isDouble: plan.isDouble,
    iSoLuong: shipment.soLuong_Xuat,
    daNgayXuat: formatDate(shipment.ngayXuatHang, DAY) || today(),
    lanKiemTra_selected: selected?.lanKiemTra ?? 0,
    daNgayKiem,
    soLuongXuat_KeHoach: plan.soLuong_KeHoach,
    soLuongXuat_ThucTe: shipment.soLuong_Xuat,
    kyHieuMau: sample.kyHieuMau,
    soLuong_Mau: checkAnd_GetNumber(round.soLuong_Mau),
    soLuong_KhongDat: checkAnd_GetNumber(round.soLuong_KhongDat),
    ketQua_KiemTra: round.iKQ_KiemTra !== FAILED,
    soLuong_Thung: checkAnd_GetNumber(round.soLuong_Thung),
    soLuong_Thung_LayKiem: checkAnd_GetNumber(round.soLuong_Thung_LayKiem),
    iNoiKiemTra: noiKiemTra,
    sTen_QC,
    kiemTra_HoanThien_ID: id,
    tenDangNhap_Lap: stored?.tenDangNhap_Lap ?? '',
    ngayLap: formatDate(stored?.ngayLap, DAY) || today(),
    ma_LoaiTaiLieu: kindName(plan.loai_KiemTra),
    ma_TaiLieu: String(id),
    reportConfig: JSON.stringify(configToStore(reportConfig)),
    tenKhachHang: plan.tenKhachHang,
    tenChiNhanh: plan.tenChiNhanh,
    maKhachHang: plan.maKhachHang,
    maHang: plan.maHang,
  };
}
/**
 * Derived from the function, so the type follows when a field is added there.
 */
export type RoundSaveRecord = ReturnType<typeof saveRecord>;

/** Request for the spreadsheet of a saved round. */
export function reportOf(
  { defects, reportConfig, iKQ_KiemTra, ...round }: RoundForm,
  { plan, shipment }: Pick<RoundToStore, 'plan' | 'shipment'>,
  { LoadSoLuong_LayKiem: sample, LoadDuLieu_ViTri: locations, Load_DuLieu }: RoundDetail,
) {
  const { maHang, maKhachHang, tenKhachHang, tenChiNhanh, isDouble } = plan;
  // `Load_DuLieu` must hold at least one entry, as the inspection day is read from the first.
  // Unlike in `saveRecord`, ticked defects are listed even without a count, and those without a
  // known location get `null`. For each severity two fields are added: the total found, under its
  // `reported` key, and the limit, under its `allowed` key.
  return {
    ...reportConfig,
    ...shipmentQuery(plan, shipment),
    maHang,
    maKhachHang,
    tenKhachHang,
    tenChiNhanh,
    isDouble,
    ngay_KiemTra: Load_DuLieu[0].ngay_KiemTra,
    listLoi: defects
      .filter(({ isError }) => isError)
      .map(defect => ({
        ...defect,
        viTriLoi: locations.find(({ ma_ViTri }) => ma_ViTri === defect.ma_ViTri) ?? null,
      })),
    soLuong_Kiem: checkAnd_GetNumber(round.soLuong_Mau),
    soLuong_Xuat: shipment.soLuong_Xuat,
    iSoLuong: shipment.soLuong_Xuat,
    iKQ_KiemTra,
    ...Object.fromEntries(severities.map(severity => [severity.reported, foundOf(defects, severity)])),
    ...Object.fromEntries(severities.map(({ allowed }) => [allowed, sample[allowed]])),
    tieuChuanAQL: sample.tieuChuanAQL,
    soLuong_Thung: checkAnd_GetNumber(round.soLuong_Thung),
    soLuong_Thung_LayKiem: checkAnd_GetNumber(round.soLuong_Thung_LayKiem),
  };
}
export type PreFinalReportRequest = ReturnType<typeof reportOf>;
