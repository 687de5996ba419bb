import replaceChiNhanh from '@/utils/shorteners';

import type { CheckedItem, CheckedUnit, SewingTeam } from '../types';
import type { CheckResults, HourMark, OpenedCheck } from './types';

export const KIND = 3;

/** Team and hour that are checked. */
export interface Choices {
  VPCT: boolean;
  CAP_QL: boolean;
  unit?: CheckedUnit;
  item?: CheckedItem;
  team?: SewingTeam;
  /** The current hour while none was chosen. */
  mark?: HourMark;
}

export const noChoices: Choices = { VPCT: false, CAP_QL: false };

const LARGE_ORDER = 20_000;

/** What the unit sews. Head office and management check large orders alone, while they are being sewn. */
export const itemsOf = ({ VPCT, CAP_QL, unit }: Choices, items: readonly CheckedItem[]) =>
  items.filter(
    ({ donViID, soLuong, trangThai_MaHang }) =>
      donViID === unit?.donViID_Cha &&
      (!(VPCT || CAP_QL) || (soLuong >= LARGE_ORDER && trangThai_MaHang === 0)),
  );

/** Each choice empties what depends on it. */
export const chosen = {
  for: (choices: Choices, who: 'VPCT' | 'CAP_QL'): Choices => {
    const next = { ...choices, [who]: !choices[who] };
    const isOffered = choices.item && itemsOf(next, [choices.item]).length > 0;
    return isOffered ? next : { ...next, item: undefined, team: undefined, mark: undefined };
  },
  unit: ({ VPCT, CAP_QL }: Choices, unit: CheckedUnit): Choices => ({ VPCT, CAP_QL, unit }),
  item: (choices: Choices, item: CheckedItem): Choices => ({
    ...choices,
    item,
    team: undefined,
    mark: undefined,
  }),
  team: (choices: Choices, team: SewingTeam): Choices => ({ ...choices, team, mark: undefined }),
};

const byName = new Intl.Collator('vi', { ignorePunctuation: true, numeric: true });

/** The teams that sew the item, in the order in which the back end names them. */
export const teamsOf = (
  units: readonly CheckedUnit[],
  item: CheckedItem,
  sewnBy: readonly { phongBanID_NSTL: number }[],
) =>
  sewnBy.flatMap(({ phongBanID_NSTL }) =>
    units
      .flatMap(({ phongban }) => phongban)
      .filter(team => team.donViID_Cha === item.donViID && team.phongBanID === phongBanID_NSTL)
      .sort((a, b) => byName.compare(a.tenBoPhan, b.tenBoPhan)),
  );

/** Why such a check can't begin. */
export const refusals = (
  { unit, item, team, mark }: Choices,
  isMissing: boolean,
): [refused: boolean, text: string][] => [
  [!unit, 'Bạn chưa chọn chi nhánh'],
  [!item, 'Bạn chưa chọn mã hàng'],
  [!team, 'Bạn chưa chọn tổ may'],
  [!mark, 'Bạn chưa chọn mốc giờ'],
  [isMissing, 'Mốc giờ này chưa kiểm Endline'],
];

/** The new check, with all that is known of what was chosen. */
export const newCheck = ({ VPCT, unit, item, team, mark }: Choices): OpenedCheck => ({
  isVPCT: VPCT,
  idLoaiKiem: KIND,
  tenChiNhanh: replaceChiNhanh(unit?.tenDonVi),
  toMay: team?.tenBoPhan,
  isAdd: true,
  phongBanId: team?.phongBanID,
  id_MocGio: mark?.id_MocGio,
  maHang: item?.maHang,
  id_MaHang: item?.id_MaHang,
  donViID: item?.donViID,
  donViID_Cha: team?.donViID_Cha,
});

/** Without a count at the end of the line there is no sample to check. */
export const isCounted = ({ dataEndLine_AQL }: CheckResults) => (dataEndLine_AQL.sl_Endline ?? 0) > 0;
