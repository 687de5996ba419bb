import type { PlanPictures } from '@/features/production/cutting/plans/types';
import type {
  CayVaiItem,
  CayVaiTraiItem,
  KeHoachCatItem,
  ThuTuTraiItem,
} from '@/features/production/cutting/types';

import { shared } from '../../area';
import { branches, colleagues, fabricMakerOf, items, type Person, presentOf } from '../../company';
import { day, pick, times, written } from '../../demo';
import { Refusal } from '../../http';
import { records } from '../../records';
import { materials, type Roll, stockOf } from '../../warehouse/smartInventory/stock';
import { supplyBillsOf } from '../../warehouse/smartInventory/supplyBill';

/**
 * The cutting room: markers, plans, issued fabric, lays, and where the cut parts went. All its screens share
 * these records.
 */

const YARD = 0.9144;
export const toMillimetre = (length: number) => Math.round(length * 1000) / 1000;
export const yardsOf = (metres: number) => toMillimetre(metres / YARD);
const sumOf = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0);

/** Formats a date as "DD/MM/YYYY". */
export const dayText = (date: string | number) => written(date).slice(0, 10);

const SIZES: Record<string, number>[] = [
  { S: 1, M: 2, L: 2, XL: 1 },
  { S: 1, M: 1, L: 1, XL: 1 },
  { M: 2, L: 2 },
];

/** Markers (layouts of an item's parts on the fabric), one for each colour and kind of fabric. */
export const markers = materials
  .filter(({ tenChungLoaiVatTu }) => tenChungLoaiVatTu !== 'Mex')
  .map(({ id_NPL, maHang, tenChungLoaiVatTu, tenMau_VatTu, tenQuyCach }) => {
    const sizes = pick(SIZES, id_NPL);
    const soLuongSP = sumOf(Object.values(sizes));
    const chieuDaiSoDo_Met = toMillimetre(soLuongSP * (0.82 + (id_NPL % 5) / 50));
    return {
      id_SoDo: id_NPL,
      maHang,
      tenSoDo: `${maHang}-${String(id_NPL).padStart(3, '0')} ${Object.keys(sizes).join('/')}`,
      chieuDaiSoDo_Met,
      dinhMucVai_Met: toMillimetre(chieuDaiSoDo_Met / soLuongSP),
      dinhMucVai_Y: yardsOf(chieuDaiSoDo_Met / soLuongSP),
      hieuSuat: 82 + (id_NPL % 9),
      khoVai_CM: parseInt(tenQuyCach),
      /** Shared code of materials that are cut together. */
      maQuyCach_VatTu: String(5000 + id_NPL),
      tenChungLoaiVatTu,
      soLuongSP,
      tenMau_VatTu,
      /** Number of garments of each size in one ply. */
      sizes,
    };
  });

/** The branches, with the field names of the cutting room. */
export const branchItems = branches.map(({ maCN, tenCN }) => ({ maChiNhanh: maCN, tenChiNhanh: tenCN }));

export const pictureKey = (of: { id_SoDo: unknown; id_GhepCo_KeHoach: unknown }) =>
  `${of.id_SoDo} ${of.id_GhepCo_KeHoach}`;

const CUTS = 3;
const sizePlanId = (maChiNhanh: string, maHang_ID: number, lanCat: number) =>
  Number(maChiNhanh) * 1000 + maHang_ID * 10 + lanCat;

/** Combinations of sizes that are cut together, by branch, item and round. */
export const sizePlans = branches.flatMap(({ maCN: maChiNhanh }) =>
  items.flatMap(({ maHang, maHang_ID }) =>
    times(CUTS, lanCat => ({
      id_GhepCo_KeHoach: sizePlanId(maChiNhanh, maHang_ID, lanCat),
      lanCat,
      maHang,
      maChiNhanh,
    })),
  ),
);

export interface Plan {
  id_KeHoachCat: number;
  id_GhepCo_KeHoach: number;
  id_SoDo: number;
  /** "DD/MM/YYYY" */
  ngay: string;
  ngayKeHoach: string;
  dauBan: string;
  maChiNhanh: string;
  tenMau_SanPham: string;
  soLaKeHoach_Ngay: number;
  trangThai: string;
  xacNhan: boolean;
}

/**
 * 0 being spread, 1 cut, 3 spread check confirmed, 5 cut check confirmed, 6 matched; 2 and 4 mean that a check
 * was cancelled.
 */
export type LayState = 0 | 1 | 2 | 3 | 4 | 5 | 6;

export interface Lay {
  idThuTuTrai: number;
  id_KeHoachCat: number;
  thuTuTrai: number;
  trangThai: LayState;
  ngayTrai: string;
  id_NPL: number;
  nguoiTrai: Person;
  nguoiCat: Person[];
}

/** A roll or end piece that was cut. It belongs to a lay, or only to a plan if `idThuTuTrai` is null. */
export type CutRoll = CayVaiTraiItem & {
  id_KeHoachCat: number;
  idThuTuTrai: number | null;
  chieuDai_SoDoMau: number;
};

/** Cut parts of one lay and size that were matched and put into a basket. */
export interface Basket {
  id_GioPhoiKien: number;
  /** Number on the basket. */
  gioPhoiKien: number;
  id_ThuTuTrai: number;
  tenCo_SanPham: string;
  soSanPham_PhoiKien: number;
  viTriPhoiKien: string;
  nguoi: Person;
  ngay: string;
}

/** Parts that were issued from a basket to a sewing line. */
export interface PartIssue {
  maBoPhan: string;
  id_DanChuyen: number;
  /** "DD/MM/YYYY" */
  ngay: string;
  id_GioPhoiKien: number;
  id_ThuTuTrai: number;
  maQuyCach_VatTu: string;
  tenMau_SanPham: string;
  tenCo_SanPham: string;
  soLuong: number;
}

type Issued = Omit<CayVaiItem, 'soLuong_DaCat_Yds' | 'soLuong_DaCat_Met'> & { tenNhaCungCap: string };

/** Converts a roll from the fabric store, with the length that was issued of it. */
const fromStore = ([roll, soLuong_Xuat_Met]: [Roll, number]): Issued => ({
  id_ItemDetail: roll.id_TheKhoCuon,
  id_VatTu: roll.id_NPL,
  soCayVai: roll.roll_No,
  lot_No: roll.lot_No,
  po_No: roll.po_No ?? '',
  item_No: roll.item_No ?? '',
  roll_No: roll.roll_No,
  qrCode: roll.qr_Code ?? '',
  khoVai: String(parseInt(roll.tenQuyCach ?? '')),
  anhMau: 'A',
  tenChungLoaiVatTu: roll.tenChungLoaiVatTu,
  tenMau_VatTu: roll.tenMau_VatTu,
  maHang: roll.maHang,
  tenNhaCungCap: fabricMakerOf(roll.maHang),
  soLuong_Xuat_Met,
  soLuong_Xuat_Yds: yardsOf(soLuong_Xuat_Met),
});

/** Returns who can work at a branch's cutting tables: first its cutting team, then sewers who help out. */
export const staffOf = (maChiNhanh: string) =>
  colleagues
    .filter(person => person.maChiNhanh === maChiNhanh && ['CN', 'CNM'].includes(person.maChucVu))
    .sort((a, b) => Number(b.maBoPhan === 'CAT') - Number(a.maBoPhan === 'CAT'));

const PER_DAY = 4;
const FIRST_DAY = -8;

/** Four plans a day, mostly of the first branch, from last week until the day after tomorrow. */
const plan = (number: number): Plan => {
  const offset = FIRST_DAY + Math.floor((number - 1) / PER_DAY);
  const marker = pick(markers, number * 7);
  const item = items.find(({ maHang }) => maHang === marker.maHang)!;
  const maChiNhanh = number % 4 === 3 ? branches[1 + ((number >> 2) % 2)].maCN : branches[0].maCN;
  return {
    id_KeHoachCat: number,
    id_GhepCo_KeHoach: sizePlanId(maChiNhanh, item.maHang_ID, 1 + (number % CUTS)),
    id_SoDo: marker.id_SoDo,
    ngay: dayText(day(offset)),
    ngayKeHoach: day(offset),
    dauBan: String(1 + (number % PER_DAY)),
    maChiNhanh,
    tenMau_SanPham: marker.tenMau_VatTu,
    soLaKeHoach_Ngay: 20 + 5 * (number % 5),
    trangThai: offset < -1 ? 'Đã duyệt' : offset < 1 ? 'Đang cắt' : 'Chờ duyệt',
    xacNhan: offset < -1,
  };
};

/** State of a lay by the day of its plan: older ones are mostly finished, today's are still on the tables. */
const stateOn = (offset: number, number: number): LayState => {
  if (offset <= -5) return pick([6, 6, 5], number);
  if (offset <= -3) return pick([5, 3, 5, 6], number);
  if (offset <= -1) return pick([1, 3, 1, 3], number);
  return pick([0, 1], number);
};

export const roomOf = shared(accounts => {
  const { cutting } = stockOf(accounts);
  supplyBillsOf(accounts);
  const plans = records(times(PER_DAY * 11, plan), 'id_KeHoachCat', 'KH_404', 'Không tìm thấy kế hoạch cắt');
  const lays = records<Lay>([], 'idThuTuTrai', 'TT_404', 'Không tìm thấy thứ tự trải');
  const cuts = records<CutRoll>([], 'idTienDoCat', 'TD_404', 'Không tìm thấy cây vải đã trải');
  const baskets = records<Basket>([], 'id_GioPhoiKien', 'PK_404', 'Không tìm thấy giỏ phối kiện');
  const rolls = () => [...cutting].filter(([, metres]) => metres > 0).map(fromStore);
  const issues: PartIssue[] = [];
  /** Pictures of the markers and of the cutting orders. */
  const pictures = new Map<string, PlanPictures>();

  const markerOf = ({ id_SoDo }: Pick<Plan, 'id_SoDo'>) => markers.find(held => held.id_SoDo === id_SoDo)!;
  const planOf = ({ id_KeHoachCat }: Pick<Lay, 'id_KeHoachCat'>) => plans.find(id_KeHoachCat);
  const laysOf = ({ id_KeHoachCat }: Plan) => lays.all.filter(lay => lay.id_KeHoachCat === id_KeHoachCat);
  const cutsOf = ({ idThuTuTrai }: Pick<Lay, 'idThuTuTrai'>) =>
    cuts.all.filter(cut => cut.idThuTuTrai === idThuTuTrai);
  const pliesOf = (lay: Lay) => sumOf(cutsOf(lay).map(({ soLaThucTe }) => soLaThucTe));
  const cutOfPlan = ({ id_KeHoachCat }: Plan) =>
    sumOf(cuts.all.filter(cut => cut.id_KeHoachCat === id_KeHoachCat).map(({ soLaThucTe }) => soLaThucTe));

  /** Length that was cut off a roll, without remnants that can be laid again. */
  const usedOf = ({ id_ItemDetail }: Pick<Issued, 'id_ItemDetail'>) =>
    toMillimetre(
      sumOf(
        cuts.all
          .filter(cut => cut.cayVai_ID_ItemDetail === id_ItemDetail && cut.cayVai !== 'DAU_TAM')
          .map(cut => cut.cayVai_SoMet - cut.vatTu_CayCon),
      ),
    );

  const rollOf = (roll: Issued): CayVaiItem & { tenNhaCungCap: string } => {
    const soLuong_DaCat_Met = Math.min(usedOf(roll), roll.soLuong_Xuat_Met);
    return { ...roll, soLuong_DaCat_Met, soLuong_DaCat_Yds: yardsOf(soLuong_DaCat_Met) };
  };

  const cutNumberOf = ({ id_GhepCo_KeHoach }: Plan) =>
    sizePlans.find(held => held.id_GhepCo_KeHoach === id_GhepCo_KeHoach)?.lanCat ?? 0;

  const room = {
    plans,
    lays,
    cuts,
    baskets,
    issues,
    pictures,
    rolls,
    markerOf,
    planOf,
    laysOf,
    cutsOf,
    pliesOf,
    cutOfPlan,
    cutNumberOf,

    /** Returns the roll with this label, and the length that is left. */
    scan(qrcode: unknown) {
      const roll = rolls().find(held => held.qrCode === qrcode);
      if (!roll) throw new Refusal(404, 'CAT_404', 'Mã QR này không phải của cây vải đã cấp cho phòng cắt');
      return rollOf(roll);
    },
    rollOf,
    /** Fields that scanning a roll's label returns: all except the manufacturer. */
    labelOf: ({ tenNhaCungCap: _, ...label }: ReturnType<typeof rollOf>): CayVaiItem => label,

    /** Number of garments of each size in a lay. */
    sizesOf: (lay: Lay) =>
      Object.entries(markerOf(planOf(lay)).sizes).map(([tenCo_SanPham, count]) => ({
        tenCo_SanPham,
        soSP: count * pliesOf(lay),
      })),

    /** Fields of a lay that all screens show. */
    layRow(lay: Lay): ThuTuTraiItem & { maChiNhanh: string; tenChiNhanh: string } {
      const held = planOf(lay);
      const marker = markerOf(held);
      const origin = materials.find(({ id_NPL }) => id_NPL === lay.id_NPL)!;
      const laid = cutsOf(lay);
      const [cutter] = lay.nguoiCat;
      const soLa = pliesOf(lay);
      return {
        idThuTuTrai: lay.idThuTuTrai,
        thuTuTrai: lay.thuTuTrai,
        trangThai: lay.trangThai,
        maHang: marker.maHang,
        ngayTrai: lay.ngayTrai,
        ngayKeHoach: held.ngayKeHoach,
        dauBan: held.dauBan,
        id_NPL: lay.id_NPL,
        tenChungLoaiVatTu: marker.tenChungLoaiVatTu,
        tenChungLoaiVatTu_Goc: origin.tenChungLoaiVatTu,
        itemCode_VatTu: origin.ma_NPL,
        tenMau_VatTu: origin.tenMau_VatTu,
        tenMau_SanPham: held.tenMau_SanPham,
        id_NhanSu_Trai: lay.nguoiTrai.maNS_ID,
        maNS_NhanSu_Trai: lay.nguoiTrai.maNS,
        ten_NhanSu_Trai: lay.nguoiTrai.hoTen,
        id_NhanSu_Cat: cutter?.maNS_ID ?? 0,
        maNS_NhanSu_Cat: cutter?.maNS ?? '',
        ten_NhanSu_Cat: cutter?.hoTen ?? '',
        soCay: laid.length,
        soLa,
        tong_SoYds: toMillimetre(sumOf(laid.map(({ cayVai_SoYds }) => cayVai_SoYds))),
        tong_SoSP: soLa * marker.soLuongSP,
        maChiNhanh: held.maChiNhanh,
        tenChiNhanh: branches.find(({ maCN }) => maCN === held.maChiNhanh)!.tenCN,
      };
    },

    planRow(held: Plan): KeHoachCatItem {
      const { sizes: _, maHang, tenChungLoaiVatTu, maQuyCach_VatTu, ...marker } = markerOf(held);
      const { trangThai, tenMau_SanPham, soLaKeHoach_Ngay } = held;
      return {
        ...marker,
        maHang,
        trangThai,
        tenMau_SanPham,
        soLaKeHoach_Ngay,
        id_GhepCo_KeHoach: held.id_GhepCo_KeHoach,
        dauBan: held.dauBan,
        ngayKeHoach: held.ngayKeHoach,
        ngay: held.ngay,
        soLaKeHoach: soLaKeHoach_Ngay * 3,
        ngayTrai: laysOf(held)[0]?.ngayTrai,
        soLa_DaCat: cutOfPlan(held),
        maChiNhanh: held.maChiNhanh,
        tenChiNhanh: branches.find(({ maCN }) => maCN === held.maChiNhanh)!.tenCN,
        lanCat: cutNumberOf(held),
        maQuyCach_Gop: maQuyCach_VatTu,
        tenQuyCach_Gop: tenChungLoaiVatTu,
        xacNhan: held.xacNhan,
        hinhAnhSoDo: undefined,
        hinhAnhLenhCat: undefined,
        ...pictures.get(pictureKey(held)),
      };
    },
  };

  /** Lays a whole roll, in as many plies as fit. */
  function layRoll(lay: Lay, roll: Issued) {
    const left = toMillimetre(roll.soLuong_Xuat_Met - usedOf(roll));
    const marker = markerOf(planOf(lay));
    const plies = Math.floor(Math.round(left * 1000) / Math.round(marker.chieuDaiSoDo_Met * 1000));
    if (!plies) return;
    cuts.all.push({
      idTienDoCat: cuts.newId(),
      id_KeHoachCat: lay.id_KeHoachCat,
      idThuTuTrai: lay.idThuTuTrai,
      chieuDai_SoDoMau: marker.chieuDaiSoDo_Met,
      cayVai: roll.soCayVai,
      cayVai_ID_VatTu: roll.id_VatTu,
      cayVai_ID_ItemDetail: roll.id_ItemDetail,
      cayVai_SoLot: roll.lot_No,
      cayVai_SoYds: yardsOf(left),
      cayVai_SoMet: left,
      cayVai_AnhMau: roll.anhMau,
      cayVai_Item_No: roll.item_No,
      cayVai_QRCode: roll.qrCode,
      cayVai_PO_VatTu: roll.po_No,
      cayVai_Roll_No: roll.roll_No,
      cayVai_KhoVai: roll.khoVai,
      soLaThucTe: plies,
      vatTu_CayCon: 0,
      vatTu_DauTam: toMillimetre(left - plies * marker.chieuDaiSoDo_Met),
      vatTu_ThieuTrongCay: 0,
      vatTu_Loi: 0,
      ghiChu: '',
      trangThai: lay.trangThai >= 3 ? 3 : 1,
      ten_NhanSu_Cat: lay.nguoiCat[0].hoTen,
    });
  }

  const begun = rolls().sort((a, b) => b.soLuong_Xuat_Met - a.soLuong_Xuat_Met);
  for (const held of plans.all) {
    const offset = FIRST_DAY + Math.floor((held.id_KeHoachCat - 1) / PER_DAY);
    if (offset > 0) break;
    const staff = presentOf(staffOf(held.maChiNhanh), -offset);
    const lay: Lay = {
      idThuTuTrai: lays.newId(),
      id_KeHoachCat: held.id_KeHoachCat,
      thuTuTrai: 1,
      trangThai: stateOn(offset, held.id_KeHoachCat),
      ngayTrai: held.ngayKeHoach,
      id_NPL: held.id_SoDo,
      nguoiTrai: pick(staff, 1),
      nguoiCat: [staff[0], pick(staff, 2)],
    };
    lays.all.push(lay);
    const fabric = begun.filter(({ id_VatTu }) => id_VatTu === lay.id_NPL);
    fabric.slice(0, lay.trangThai ? 2 : 1).forEach(roll => layRoll(lay, roll));

    if (lay.trangThai !== 6) continue;
    for (const { tenCo_SanPham, soSP } of room.sizesOf(lay)) {
      baskets.all.push({
        id_GioPhoiKien: baskets.newId(),
        gioPhoiKien: baskets.newId(),
        id_ThuTuTrai: lay.idThuTuTrai,
        tenCo_SanPham,
        soSanPham_PhoiKien: soSP,
        viTriPhoiKien: `Kệ ${1 + (baskets.all.length % 6)}`,
        nguoi: pick(staff, 0),
        ngay: day(offset + 1),
      });
    }
  }
  return room;
});
