import { type ConflictLabels, resolveConflicts } from '@/conflicts/resolveConflicts';
import dayjs from '@/utils/dates';
import { randomID } from '@/utils/ids';
import { rebaseRecord } from '@/utils/merge';
import { type Photo, unsavedPhotos } from '@/utils/photos';
import { toComparable } from '@/utils/toComparable';
import { firstError } from '@/utils/validation';

import {
  type CheckedFood,
  checkedFood,
  type Food,
  type FoodImage,
  type Line,
  type Meal,
  type SampledFood,
  sampledFood,
  type Sheet,
  type StoredImage,
  type Taken,
} from './types';

export const linesOf = <F extends Food>(foods: F[], images: FoodImage[]): Line<F>[] =>
  foods.map(food => ({
    ...food,
    key: String(food.idThucPham),
    known: food.idThucPham,
    edited: false,
    savedImages: images
      .filter(({ idThucPham }) => idThucPham === food.idThucPham)
      .map(({ idFile, tenFile }) => ({ id: idFile, uri: tenFile, saved: true })),
    localImages: [],
  }));

export const newLine = <F extends Food>(blank: F, { idThucPham, tenThucPham }: Food): Line<F> => ({
  ...blank,
  idThucPham,
  tenThucPham,
  key: randomID(),
  edited: true,
  savedImages: [],
  localImages: [],
});

/** Foods that can still be added, or take the place of this one. */
export const foodsFor = (foods: readonly Food[], lines: readonly Food[], own?: number) =>
  foods.filter(({ idThucPham }) => idThucPham === own || !lines.some(line => line.idThucPham === idThucPham));

const isMissing = (text: string) => !text.trim();

const validateFoods = (lines: readonly (Food & { soLuong: string })[]): [boolean, string][] => [
  [lines.some(({ idThucPham }) => !idThucPham), 'Chọn thực phẩm cho tất cả các dòng'],
  [lines.some(({ soLuong }) => isMissing(soLuong)), 'Nhập số lượng cho tất cả các thực phẩm'],
];

export const validateCheck = (step: number, lines: readonly CheckedFood[]) =>
  firstError([
    ...validateFoods(lines),
    [
      step === 1 && lines.some(({ buocMot_NgayNhap }) => isMissing(buocMot_NgayNhap)),
      'Chọn thời gian nhập cho tất cả các thực phẩm',
    ],
  ]);

type Sample = SampledFood & Pick<Line<SampledFood>, 'known'>;

/**
 * A new sample is saved under its food. So it can't take over the food of a saved sample until that one's new
 * food is saved.
 */
const takesFood = ({ known, idThucPham }: Sample, other: Sample) =>
  known === undefined && other.known === idThucPham;

export const validateSample = (lines: readonly Sample[]) =>
  firstError([
    ...validateFoods(lines),
    ...lines
      .filter(line => lines.some(other => other !== line && takesFood(line, other)))
      .map(({ tenThucPham }): [boolean, string] => [
        true,
        `${tenThucPham} đang có ở một dòng vừa đổi món. Vui lòng lưu dòng đó trước, rồi thêm ${tenThucPham}.`,
      ]),
    [
      lines.some(({ thoiGianLayMau }) => isMissing(thoiGianLayMau)),
      'Cập nhật thời gian lấy mẫu cho tất cả các thực phẩm',
    ],
  ]);

/** Time of the record: for a new one, the current time on the chosen day. */
export const timeOf = ({ ngay }: Meal, stored: string | undefined, now = dayjs()) =>
  stored || `${ngay} ${now.format('HH:mm')}:00`;

/** How foods of a check and samples differ. */
export interface FoodKind<F> {
  /** Initial values of a new line. */
  blank: F;
  /** Names of the fields in questions about conflicts; null if another field covers it. */
  labels: { [Field in keyof F]-?: string | null };
  /** Groups of fields that are merged as one. */
  together: (keyof F)[][];
  /** Converts a line for the request. */
  itemOf: (line: Line<F>) => object;
}

const food = { idThucPham: null, tenThucPham: 'thực phẩm', soLuong: 'số lượng' };
const named: (keyof Food)[] = ['idThucPham', 'tenThucPham'];

export const checkedKind: FoodKind<CheckedFood> = {
  blank: { ...checkedFood, dat: undefined },
  labels: {
    ...food,
    idChiTiet: null,
    dat: 'đạt',
    soLuong_KhongDat: 'số lượng không đạt',
    buocMot_NgayNhap: 'ngày nhập',
    buocMot_GiayKiemDich: 'giấy kiểm dịch',
    nguonGoc: 'nguồn gốc',
    nhaCungCap: 'nhà cung cấp',
    tinhTrangCamQuan: 'tình trạng cảm quan',
    dieuKienBaoQuan: 'điều kiện bảo quản',
    boSung: 'bổ sung',
  },
  together: [named],
  itemOf: line => checkItem(line),
};

export const sampledKind: FoodKind<SampledFood> = {
  blank: sampledFood,
  labels: {
    ...food,
    nguyenLieu: 'nguyên liệu',
    dungCu: 'dụng cụ',
    thoiGianLayMau: 'lấy mẫu',
    maNS_ID_LayMau: null,
    thoiGianHuyMau: 'hủy mẫu',
    maNS_ID_HuyMau: null,
    tinhTrangCamQuan: 'tình trạng cảm quan',
    tinhTrangNiem: 'tình trạng niêm phong',
  },
  together: [named, ['thoiGianLayMau', 'maNS_ID_LayMau'], ['thoiGianHuyMau', 'maNS_ID_HuyMau']],
  itemOf: line => sampleItem(line),
};

const wordOf = (value: unknown) =>
  typeof value === 'boolean' ? (value ? 'có' : 'không') : String(value ?? '');

/** What the user has entered of a line, without its ID and previous food, as these change when it is saved. */
const wordsIn = <F extends Food>(line: Line<F>, { itemOf }: FoodKind<F>) =>
  toComparable(itemOf({ ...line, known: undefined, idChiTiet: 0 }));

/** Versions of a line that are saved, though they got no response: the back end has what was changed in them. */
const savedOf = <F extends Food>(sent: readonly Line<F>[], stored: Line<F>, kind: FoodKind<F>) =>
  sent.filter(version => version.edited && wordsIn(version, kind) === wordsIn(stored, kind));

const versionsOf = <F>({ key }: Line<F>, versions: readonly (readonly Line<F>[])[]) =>
  versions.flatMap(version => version.filter(line => line.key === key));

/** The lines to save, with colleagues' changes merged in; foods that only colleagues have added come last. */
export async function newestLines<F extends Food>(
  lines: readonly Line<F>[],
  known: readonly (readonly Line<F>[])[],
  stored: readonly Line<F>[],
  kind: FoodKind<F>,
): Promise<Line<F>[]> {
  const { blank, labels, together } = kind;
  const newest = [...lines];
  const added = new Set(stored);
  // In sequence, as each conflict may open a dialog.
  for (const [index, line] of lines.entries()) {
    const versions = versionsOf(line, known);
    // Each food occurs only once, so the line may be saved under any food that it was sent with.
    const foods = [line, ...versions].map(({ idThucPham }) => idThucPham);
    const held =
      stored.find(({ idThucPham }) => idThucPham === line.known) ??
      stored.find(({ idThucPham }) => foods.includes(idThucPham));
    if (!held) continue;
    added.delete(held);
    const texts = Object.fromEntries(
      Object.entries(labels).map(([field, label]) => [
        field,
        label && ((theirs: Line<F>) => `${line.tenThucPham}, ${label}: ${wordOf(theirs[field as keyof F])}`),
      ]),
    ) as ConflictLabels<Line<F>>;
    const { key, edited } = line;
    const localImages = unsavedPhotos(
      { ...held, localImages: line.localImages },
      savedOf(versionsOf(line, known.slice(1)), held, kind),
    );
    const begun = versions[0]?.known ? versions : [{ ...line, ...blank }, ...versions];
    newest[index] = await resolveConflicts(
      { ...line, localImages },
      begun,
      { ...held, key, edited, localImages },
      texts,
      together,
    );
  }
  return [...newest, ...added];
}

const isToSend = <F extends Food>({ edited, localImages }: Line<F>) => edited || localImages.length > 0;

/** Whether the user's input is saved. `unconfirmed` are the versions that were sent without a response. */
export function areStored<F extends Food>(
  lines: readonly Line<F>[],
  unconfirmed: readonly (readonly Line<F>[])[],
  stored: readonly Line<F>[],
  kind: FoodKind<F>,
) {
  return lines.filter(isToSend).every(line => {
    const held = stored.find(({ idThucPham }) => idThucPham === line.idThucPham);
    if (!held || wordsIn(line, kind) !== wordsIn(held, kind)) return false;
    const saved = savedOf(versionsOf(line, unconfirmed), held, kind);
    return !unsavedPhotos({ ...held, localImages: line.localImages }, saved).length;
  });
}

/** All photos in a fixed order; a photo's position is its `index` in the request. */
const photosOf = (lines: readonly Line<Food>[]) =>
  lines.flatMap(({ savedImages, localImages }) => [...savedImages, ...localImages]);

/** The changed lines as they go up, each with its new photos. */
export function itemsToSend<F extends Food, Item>(
  lines: readonly Line<F>[],
  itemOf: (line: Line<F>) => Item,
  dataOf: (uri: string) => Promise<string>,
) {
  const photos = photosOf(lines);
  return Promise.all(
    lines.filter(isToSend).map(async line => ({
      ...itemOf(line),
      images: await Promise.all(
        line.localImages.map(async photo => ({
          index: photos.indexOf(photo),
          base64: await dataOf(photo.uri),
        })),
      ),
    })),
  );
}

/** Four fields are always empty, but the back end requires them. */
export const checkItem = (line: Line<CheckedFood>) => ({
  idChiTiet: line.idChiTiet || null,
  idThucPham: line.idThucPham,
  soLuong: line.soLuong.trim(),
  nguonGoc: line.nguonGoc,
  nhaCungCap: line.nhaCungCap,
  tinhTrang: line.tinhTrangCamQuan,
  ngayNhap: line.buocMot_NgayNhap || null,
  giayKiemDich: line.buocMot_GiayKiemDich,
  // The quantity that failed counts only if the food has failed.
  dat: line.dat ?? null,
  soLuongKhongDat: line.dat === false ? Number(line.soLuong_KhongDat) || 0 : 0,
  dieuKienBaoQuan: line.dieuKienBaoQuan || null,
  boSung: line.boSung || null,
  dieuKienCheBien: '',
  thoiGianSuDung: '',
  luuMau: '',
  ghiChu: '',
});

/** A saved sample is identified by the food it was saved with; a new food is sent in `idThucPham_Update`. */
export const sampleItem = (line: Line<SampledFood>) => ({
  idThucPham: line.known ?? line.idThucPham,
  idThucPham_Update: line.known !== undefined && line.known !== line.idThucPham ? line.idThucPham : null,
  soLuong: line.soLuong.trim(),
  nguyenLieu: line.nguyenLieu,
  dungCu: line.dungCu,
  thoiGianLayMau: line.thoiGianLayMau,
  thoiGianHuyMau: line.thoiGianHuyMau || null,
  maNS_ID_LayMau: line.maNS_ID_LayMau,
  maNS_ID_HuyMau: line.maNS_ID_HuyMau,
  tinhTrangCamQuan: line.tinhTrangCamQuan,
  tinhTrangNiem: line.tinhTrangNiem,
});

/** Moves a photo that was uploaded separately to the saved ones. */
export const withStored = <F>(line: Line<F>, sent: Photo, { idFile, tenFile }: StoredImage): Line<F> => ({
  ...line,
  savedImages: [...line.savedImages, { id: idFile, uri: tenFile, saved: true }],
  localImages: line.localImages.filter(({ id }) => id !== sent.id),
});

/** A save: the lines as the user filled them in, and as they were sent, with colleagues' changes merged in. */
interface Sent<F> {
  entered: readonly Line<F>[];
  lines: readonly Line<F>[];
}

/**
 * The sheet after a save: lines and photos that were sent are marked as saved, so that none is sent again. What
 * was changed since sending stays.
 */
export function taken<F extends Food>(
  held: Sheet<F>,
  { entered, lines }: Sent<F>,
  { id, ngay, images, foods = [] }: Taken,
): Sheet<F> {
  const photos = photosOf(lines);
  const saved = lines.map((line): Line<F> => ({
    ...line,
    ...foods.find(({ idThucPham }) => idThucPham === line.idThucPham),
    known: line.idThucPham,
    edited: false,
    localImages: [],
    savedImages: [
      ...line.savedImages,
      ...images.flatMap(({ index, idFile, url }) =>
        line.localImages.includes(photos[index]) ? [{ id: idFile, uri: url, saved: true }] : [],
      ),
    ],
  }));
  const now = held.lines.map(line => {
    const place = entered.findIndex(({ key }) => key === line.key);
    if (place < 0) return line;
    const before = entered[place];
    return {
      ...rebaseRecord(line, before, saved[place]),
      edited: line !== before,
      savedImages: saved[place].savedImages,
      localImages: line.localImages.filter(photo => !before.localImages.includes(photo)),
    };
  });
  return { id, ngay, lines: [...now, ...saved.slice(entered.length)] };
}
