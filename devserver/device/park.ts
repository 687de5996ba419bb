import { shared } from '../area';
import { colleaguesAs } from '../company';
import { day, pick, times } from '../demo';
import { Refusal } from '../http';
import { records } from '../records';
import { groups, type Location, locations, type Norm, norms, type SparePart, spareParts } from './catalogue';

/**
 * The machines with their locations, repairs, maintenances and used spare parts. All screens and reports about
 * machines share these records.
 */

const MECHANICS = colleaguesAs('CD');
export const mechanicOf = (number: number) => pick(MECHANICS, number).hoTen;
const sewers = colleaguesAs('CNM');

export interface Asset {
  id_TaiSan: number;
  /** Number on the machine's tag, also as a QR code. */
  soThe_TaiSan: string;
  tenTaiSan: string;
  soMay: string;
  id_NhomTaiSan: number;
  /** Branch that owns the machine, wherever it is. */
  maChiNhanh: string;
  id_ViTri: number | null;
  nhanVienCapNhat: string;
  /** When somebody last reported the machine as in use; null if nobody has. */
  suDungLuc: string | null;
}

/** Spare part that was installed in a machine. */
export interface UsedPart {
  id: number;
  part: SparePart;
  quantity: number;
  time: string;
}

/** A repair, in either version of the back end's API; the versions have different addresses. */
export interface Repair {
  id: number;
  version: 1 | 2;
  id_TaiSan: number;
  id_ViTri: number | null;
  state: 'asked' | 'begun' | 'done' | 'cancelled';
  /** Description by the user, or the common faults that were chosen. */
  fault: string;
  norms: Norm[];
  asked: string;
  askedBy: string;
  begun: string | null;
  ended: string | null;
  mechanic: string;
  note: string;
  parts: UsedPart[];
}

/** A maintenance, in either version of the API. */
export interface Maintenance {
  id: number;
  version: 1 | 2;
  id_TaiSan: number;
  level: number;
  planned: string;
  begun: string | null;
  ended: string | null;
  mechanic: string;
  note: string;
  parts: UsedPart[];
}

export interface Move {
  id_TaiSan: number;
  from: number | null;
  to: number;
  time: string;
  by: string;
}

export interface Proposal {
  id_TaiSan: number;
  idLoaiDeNghi: number;
  /** Who has accepted the proposal; `undefined` if nobody has. */
  isTiepNhan: string | undefined;
}

export const locationOf = (id: number | null) => locations.find(({ id_ViTri }) => id_ViTri === id);

const IN_A_PLACE = 8;

const assetAt = ({ id_ViTri, maChiNhanh, tenViTri }: Location, index: number, number: number): Asset => {
  const isCutting = tenViTri === 'Tổ cắt';
  const group = isCutting ? groups[4] : tenViTri === 'Tổ hoàn thành' ? groups[3] : pick(groups, number % 3);
  const id_TaiSan = 1 + index * IN_A_PLACE + number;
  return {
    id_TaiSan,
    soThe_TaiSan: `TS-${String(id_TaiSan).padStart(4, '0')}`,
    tenTaiSan: `${group.tenNhomTaiSan} ${group.model}`,
    soMay: `${group.ma}-${maChiNhanh}${String(id_TaiSan).padStart(3, '0')}`,
    id_NhomTaiSan: group.id_NhomTaiSan,
    maChiNhanh,
    // The last machine has just been delivered, so it has no location yet.
    id_ViTri: index === locations.length - 1 && number === IN_A_PLACE - 1 ? null : id_ViTri,
    nhanVienCapNhat: mechanicOf(number),
    suDungLuc: number % 4 ? day(-(number % 3)) : null,
  };
};

function makePark() {
  const assets = records(
    locations.flatMap((location, index) => times(IN_A_PLACE, number => assetAt(location, index, number - 1))),
    'id_TaiSan',
    'TB_404',
    'Không tìm thấy thiết bị',
  );
  const parts = records(spareParts(), 'kyHieu', 'PT_404', 'Không tìm thấy phụ tùng');
  let lastId = 7000;
  const newId = () => ++lastId;

  /** Takes spare parts from the store; refused if there aren't enough. */
  const takeParts = (wanted: { kyHieu: unknown; quantity: number }[]): UsedPart[] => {
    const time = new Date().toISOString();
    const taken = wanted.map(({ kyHieu, quantity }) => ({
      id: newId(),
      part: parts.find(kyHieu),
      quantity,
      time,
    }));
    for (const { part, quantity } of taken) {
      if (!(quantity > 0)) throw new Refusal(400, 'PT_400', 'Số lượng phụ tùng không hợp lệ');
      if (quantity > part.tonKho) {
        const left = `${part.kyHieu} chỉ còn ${part.tonKho} ${part.donViTinh}`;
        throw new Refusal(409, 'PT_409', left);
      }
    }
    for (const { part, quantity } of taken) part.tonKho -= quantity;
    return taken;
  };
  const putBack = ({ part, quantity }: UsedPart) => void (part.tonKho += quantity);

  /** Parts used in a past repair or maintenance; they are no longer counted in the stock. */
  const partsFor = ({ id_NhomTaiSan }: Asset, time: string): UsedPart[] => {
    const part = parts.all.find(held => held.id_NhomTaiSan === id_NhomTaiSan)!;
    return [{ id: newId(), part, quantity: 1, time }];
  };

  const repairs = assets.all.flatMap((asset, index): Repair[] => {
    if (index % 3 === 2) return [];
    const known = norms.filter(({ id_NhomTaiSan }) => id_NhomTaiSan === asset.id_NhomTaiSan);
    // Most repairs are done; of the recent ones some are waiting and some in progress.
    const state = pick(['done', 'done', 'asked', 'done', 'begun'] as const, index);
    const chosen = [pick(known, index)];
    const asked = state === 'done' ? day(-4 - 3 * (index % 40), 8) : day(-(index % 3), 9);
    const ended = state === 'done' ? day(-4 - 3 * (index % 40), 10) : null;
    return [
      {
        id: newId(),
        version: index % 2 ? 2 : 1,
        id_TaiSan: asset.id_TaiSan,
        id_ViTri: asset.id_ViTri,
        state,
        asked,
        ended,
        fault: chosen[0].loiThuongGap,
        norms: chosen,
        askedBy: pick(sewers, index).hoTen,
        begun: state === 'asked' ? null : asked,
        mechanic: state === 'asked' ? '' : mechanicOf(index),
        note: ended && `Đã ${chosen[0].noiDung_SC.toLowerCase()}`,
        parts: ended ? partsFor(asset, ended) : [],
      } as Repair,
    ];
  });

  const maintenances = assets.all.flatMap((asset, index): Maintenance[] =>
    ([1, 2] as const).flatMap(version => {
      const common = { version, id_TaiSan: asset.id_TaiSan, mechanic: mechanicOf(index), note: '' };
      const past = day(-80 + (index % 20), 13);
      return [
        {
          ...common,
          id: newId(),
          level: 1,
          planned: past,
          begun: past,
          ended: past,
          parts: version === 2 && index % 4 === 0 ? partsFor(asset, past) : [],
        },
        // Next maintenance, sometimes overdue. The two API versions have different dates.
        {
          ...common,
          id: newId(),
          level: 1 + (index % 3),
          planned: day((index % 45) - 5 + (version === 1 ? 14 : 0), 13),
          begun: null,
          ended: null,
          parts: [],
        },
      ];
    }),
  );

  const moves: Move[] = assets.all
    .filter(({ id_TaiSan, id_ViTri }) => id_TaiSan % 9 === 0 && id_ViTri !== null)
    .map(({ id_TaiSan, id_ViTri }, index) => ({
      id_TaiSan,
      from: pick(locations, index * 5).id_ViTri,
      to: id_ViTri!,
      time: day(-2 * index, 15),
      by: mechanicOf(index),
    }));

  return {
    assets,
    parts,
    takeParts,
    putBack,
    newId,
    repairs: records(repairs, 'id', 'SC_404', 'Không tìm thấy phiếu sửa chữa'),
    maintenances: records(maintenances, 'id', 'BD_404', 'Không tìm thấy phiếu bảo dưỡng'),
    /** Maintenance dates that users have entered by hand. */
    notedDates: records(
      assets.all
        .filter(({ id_TaiSan }) => id_TaiSan % 2 === 0)
        .map(({ id_TaiSan }) => ({ id: newId(), id_TaiSan, thoiGian: day(-30 - (id_TaiSan % 20)) })),
      'id',
      'BD_404',
      'Không tìm thấy ngày bảo dưỡng',
    ),
    moves,
    proposals: [] as Proposal[],
  };
}
export type Park = ReturnType<typeof makePark>;

export const parkOf = shared(makePark);

/** Machines at a team's location, which has the same ID as the team. */
export const machinesAt = ({ assets }: Park, team: unknown) =>
  assets.all
    .filter(({ id_ViTri }) => String(id_ViTri) === String(team))
    .map(({ soThe_TaiSan: soTheTaiSan, tenTaiSan }) => ({ soTheTaiSan, tenTaiSan }));

/** A machine with the fields that the app gets. */
export const sentAsset = (
  { repairs, maintenances }: Park,
  { maChiNhanh: _branch, suDungLuc: _used, ...asset }: Asset,
) => ({
  ...asset,
  tenViTri: locationOf(asset.id_ViTri)?.tenViTri ?? '',
  choBaoDuong: maintenances.all.some(
    ({ id_TaiSan, version, ended, planned }) =>
      id_TaiSan === asset.id_TaiSan && version === 2 && !ended && Date.parse(planned) <= Date.now(),
  ),
  dangSuaChuaNew: repairs.all.some(
    ({ id_TaiSan, version, state }) =>
      id_TaiSan === asset.id_TaiSan && version === 2 && (state === 'asked' || state === 'begun'),
  ),
});
