import { resolveConflicts } from '@/conflicts/resolveConflicts';
import { Strings } from '@/i18n';
import { readNumber } from '@/utils/numbers';
import type { RecordId } from '@/utils/recordId';
import { collectErrors } from '@/utils/validation';

import { pliesIn, restOf, toMillimetre, writtenLength } from '../rolls/lengths';
import { END_PIECE } from '../rolls/rollName';
import type { CayVaiItem, CayVaiTraiItem } from '../types';
import type { FabricBody } from './requests';
import type { DauTamItem } from './types';

/** Form for a laid roll, and how its lengths depend on each other. */

/** Exact factor for yards to metres; metres to yards use the rounded one of the paper forms. */
const METRES_A_YARD = 0.9144;
const METRES_A_YARD_ON_PAPER = 0.914;

/** Typed lengths and counts, as texts. */
interface Lengths {
  soYds: string;
  soMet: string;
  soLaThucTe: string;
  chieuDai_SoDoMau: string;
}

/** Rest of a roll in metres. At most one field isn't 0; `thieuTrongCay`, the missing length, is negative. */
export interface Rests {
  /** Long enough for another ply. */
  cayCon: number;
  /** Too short for another ply. */
  dauTam: number;
  thieuTrongCay: number;
}

export interface Roll extends Lengths, Rests {
  cayVai: string;
  soLot: string;
  anhMau: string;
  khoVai: string;
  id_VatTu: number;
  id_ItemDetail: number;
  vaiLoi: string;
  ghiChu: string;
}

const numberIn = (text: string) => (text.trim() ? readNumber(text) : undefined);

const none: Rests = { cayCon: 0, dauTam: 0, thieuTrongCay: 0 };

/** Calculates the rest of a roll; all fields are 0 as long as a number is missing. */
export function restsOf({ soMet, soLaThucTe, chieuDai_SoDoMau }: Omit<Lengths, 'soYds'>): Rests {
  const [metres, plies, marker] = [soMet, soLaThucTe, chieuDai_SoDoMau].map(numberIn);
  if (metres === undefined || plies === undefined || marker === undefined) return none;
  const rest = restOf(metres, plies, marker);
  if (rest < 0) return { ...none, thieuTrongCay: rest };
  return rest >= marker ? { ...none, cayCon: rest } : { ...none, dauTam: rest };
}

/** Returns the edited number, with the other fields that it changes. */
export function typed(roll: Roll, change: Partial<Lengths>): Partial<Roll> {
  const linked: Partial<Lengths> = { ...change };
  const [yards, metres] = [change.soYds, change.soMet].map(text => numberIn(text ?? ''));
  if (change.soYds !== undefined)
    linked.soMet = yards === undefined ? '' : writtenLength(yards * METRES_A_YARD);
  if (change.soMet !== undefined)
    linked.soYds = metres === undefined ? '' : writtenLength(metres / METRES_A_YARD_ON_PAPER);
  return { ...linked, ...restsOf({ ...roll, ...linked }) };
}

/** Fields that the user can edit. */
export type RollField = Exclude<keyof Roll, keyof Rests | 'id_VatTu' | 'id_ItemDetail'>;

const lengths = ['soYds', 'soMet', 'soLaThucTe', 'chieuDai_SoDoMau'];

export const entered = (roll: Roll, field: RollField, text: string): Partial<Roll> =>
  lengths.includes(field) ? typed(roll, { [field]: text }) : { [field]: text };

/** Fills in as many plies as fit. If the length of a ply is unknown, the entered number stays. */
function laidWhole(roll: Roll, metres: number): Partial<Roll> {
  const plies = pliesIn(metres, numberIn(roll.chieuDai_SoDoMau) ?? 0);
  return plies === undefined ? {} : { soLaThucTe: String(plies) };
}

const withRests = (roll: Roll, change: Partial<Roll>) => ({
  ...change,
  ...restsOf({ ...roll, ...change }),
});

/** Length left on a roll, in metres. */
export const leftOn = ({ soLuong_Xuat_Met, soLuong_DaCat_Met }: CayVaiItem) =>
  toMillimetre(soLuong_Xuat_Met - soLuong_DaCat_Met);

/** Fills in a scanned roll, with the length that is left on it. */
export function picked(roll: Roll, found: CayVaiItem): Partial<Roll> {
  const metres = leftOn(found);
  return withRests(roll, {
    cayVai: found.soCayVai,
    soLot: found.lot_No,
    anhMau: found.anhMau,
    khoVai: found.khoVai,
    id_VatTu: found.id_VatTu,
    id_ItemDetail: found.id_ItemDetail,
    soMet: writtenLength(metres),
    soYds: writtenLength(found.soLuong_Xuat_Yds - found.soLuong_DaCat_Yds),
    ...laidWhole(roll, metres),
  });
}

/** Returns why end pieces of a lot can't be laid. */
export function lotRefusal({ chieuDai_SoDoMau }: Roll, { dauTam_Met }: DauTamItem) {
  if (!dauTam_Met) return 'Không còn số lượng dư';
  return dauTam_Met < (numberIn(chieuDai_SoDoMau) ?? 0) ? 'Không đủ chiều dài để trải' : undefined;
}

export const pickedLot = (roll: Roll, { soLot, dauTam_Yds, dauTam_Met }: DauTamItem): Partial<Roll> =>
  withRests(roll, {
    soLot,
    soYds: String(dauTam_Yds),
    soMet: String(dauTam_Met),
    ...laidWhole(roll, dauTam_Met),
  });

/** ID of a roll that isn't saved yet. Includes the lot, as rolls of different lots can have the same number. */
export const newRollId = ({ idThuTuTrai, isEndPiece, roll }: App.Routes['SpreadingFabric']): RecordId =>
  isEndPiece ? ['new', idThuTuTrai, END_PIECE] : ['new', idThuTuTrai, roll?.soCayVai, roll?.lot_No];

interface Opened {
  marker: number;
  roll?: CayVaiItem;
  isEndPiece?: boolean;
  entry?: CayVaiTraiItem;
}

/** Length of a ply, calculated from the fabric that was used, as it can differ from the plan's. */
function laidMarker(
  { cayVai_SoMet, soLaThucTe, vatTu_CayCon, vatTu_DauTam, vatTu_ThieuTrongCay }: CayVaiTraiItem,
  marker: number,
) {
  const left = toMillimetre(vatTu_CayCon + vatTu_DauTam + vatTu_ThieuTrongCay);
  return !soLaThucTe || restOf(cayVai_SoMet, soLaThucTe, marker) === left
    ? marker
    : toMillimetre((cayVai_SoMet - left) / soLaThucTe);
}

export function rollForm({ marker, roll, isEndPiece, entry }: Opened): Roll {
  const empty: Roll = {
    cayVai: isEndPiece ? END_PIECE : '',
    soLot: '',
    anhMau: '',
    khoVai: '',
    soYds: '',
    soMet: '',
    soLaThucTe: '',
    vaiLoi: '',
    ghiChu: '',
    id_VatTu: 0,
    id_ItemDetail: 0,
    chieuDai_SoDoMau: marker ? String(marker) : '',
    ...none,
  };
  if (!entry) return roll ? { ...empty, ...picked(empty, roll) } : empty;
  return {
    cayVai: entry.cayVai,
    soLot: entry.cayVai_SoLot,
    anhMau: entry.cayVai_AnhMau,
    khoVai: entry.cayVai_KhoVai,
    id_VatTu: entry.cayVai_ID_VatTu,
    id_ItemDetail: entry.cayVai_ID_ItemDetail,
    soYds: writtenLength(entry.cayVai_SoYds),
    soMet: writtenLength(entry.cayVai_SoMet),
    soLaThucTe: String(entry.soLaThucTe),
    chieuDai_SoDoMau: String(laidMarker(entry, marker) || ''),
    cayCon: entry.vatTu_CayCon,
    dauTam: entry.vatTu_DauTam,
    thieuTrongCay: entry.vatTu_ThieuTrongCay,
    vaiLoi: entry.vatTu_Loi ? String(entry.vatTu_Loi) : '',
    ghiChu: entry.ghiChu,
  };
}

const isAbove0 = (text: string) => (numberIn(text) ?? 0) > 0;

export function validateRoll({ cayVai, soMet, soYds, soLaThucTe, chieuDai_SoDoMau }: Roll) {
  const required = Strings.common.errors.thisIsRequired;
  return collectErrors({
    cayVai: [!cayVai.trim(), required],
    soMet: [!isAbove0(soMet), required],
    soYds: [!isAbove0(soYds), required],
    soLaThucTe: [numberIn(soLaThucTe) === undefined, required],
    chieuDai_SoDoMau: [numberIn(chieuDai_SoDoMau) === undefined, required],
  });
}

export const bodyOf = (roll: Roll, idThuTuTrai: number, idTienDoCat: number | undefined): FabricBody => ({
  ...roll,
  ...(idTienDoCat && { idTienDoCat }),
  idThuTuTrai,
  soYds: numberIn(roll.soYds) ?? 0,
  soMet: numberIn(roll.soMet) ?? 0,
  soLaThucTe: numberIn(roll.soLaThucTe) ?? 0,
  chieuDai_SoDoMau: numberIn(roll.chieuDai_SoDoMau) ?? 0,
  vaiLoi: numberIn(roll.vaiLoi) ?? 0,
});

/** Returns the saved roll to send, with colleagues' changes merged in. */
export function newestRoll(own: FabricBody, known: readonly FabricBody[], laid: readonly CayVaiTraiItem[]) {
  const { idThuTuTrai, idTienDoCat, chieuDai_SoDoMau: marker } = known[0];
  const entry = laid.find(roll => roll.idTienDoCat === idTienDoCat);
  const stored = entry ? bodyOf(rollForm({ marker, entry }), idThuTuTrai, idTienDoCat) : known[0];
  // A roll that was entered without a scan gets its material from the lay when it is saved.
  const asStored = (roll: FabricBody) => ({
    ...roll,
    id_VatTu: roll.id_VatTu || stored.id_VatTu,
    soYds: toMillimetre(roll.soYds),
    soMet: toMillimetre(roll.soMet),
  });
  return resolveConflicts(
    asStored(own),
    known.map(asStored),
    stored,
    {
      cayVai: 'Cây vải',
      soLot: 'Số lot',
      soMet: 'Số mét',
      soLaThucTe: 'Số lá thực tế',
      chieuDai_SoDoMau: 'Dài sơ đồ (m)',
      anhMau: 'Ánh màu',
      khoVai: 'Khổ vải',
      vaiLoi: 'Vải lỗi',
      ghiChu: 'Ghi chú',
      idThuTuTrai: null,
      idTienDoCat: null,
      // Not named in the question about a conflict, as these fields follow from the roll and its lengths.
      id_VatTu: null,
      id_ItemDetail: null,
      soYds: null,
      cayCon: null,
      dauTam: null,
      thieuTrongCay: null,
    },
    // Merged as one field, as another roll has other lengths.
    [
      [
        ...(['cayVai', 'soLot', 'id_VatTu', 'id_ItemDetail', 'soYds', 'soMet', 'soLaThucTe'] as const),
        ...(['chieuDai_SoDoMau', 'cayCon', 'dauTam', 'thieuTrongCay'] as const),
      ],
    ],
  );
}
