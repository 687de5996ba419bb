import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import { canAdminIdea_v2, canDuyet_2_Idea, canDuyet_3_Idea, canExportReportIdea_v2 } from '../permissions';
import type { DonViItem } from '../types';
import { type IdeaV2Detail, type IdeaV2Item, TU_CHOI } from './types';

/** Picks the branches out of all units, and shortens their names. */
export const branchesOf = (all: readonly DonViItem[]): DonViItem[] =>
  all
    .filter(({ tenDonVi }) => tenDonVi.toLowerCase().includes('chi nhánh'))
    .map(({ maDonVi, tenDonVi }) => ({ maDonVi, tenDonVi: replaceChiNhanh(tenDonVi) }));

export const writtenBranches = (codes: readonly string[]) => codes.map(code => `${code},`).join('');

const LEVELS = 3;

/** The level at which it waits for a decision, or was refused; beyond the last one once all have approved it. */
export const levelOf = ({ yTuong }: Pick<IdeaV2Detail, 'yTuong'>) => (yTuong.level_Action ?? 0) + 1;

export const levelName = (detail: IdeaV2Detail) => `Duyệt ${levelOf(detail)}`;

export const isRefused = ({ yTuong }: IdeaV2Detail) => yTuong.type_Duyet === TU_CHOI;

/** At the first level only the back end knows who may decide, so the app lets everybody try. */
export function mayDecide(detail: IdeaV2Detail): boolean {
  const level = levelOf(detail);
  if (level > LEVELS) return false;
  return level === 1 || canAdminIdea_v2() || (level === 2 ? canDuyet_2_Idea() : canDuyet_3_Idea());
}

export const mayFilter = () =>
  canDuyet_2_Idea() || canDuyet_3_Idea() || canAdminIdea_v2() || canExportReportIdea_v2();

export const authorOf = ({ nguoiTao, tenDonvi }: IdeaV2Item) =>
  phrase`${nguoiTao}, ${replaceChiNhanh(tenDonvi)}`;
