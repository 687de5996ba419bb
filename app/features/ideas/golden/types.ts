import type { FetchResult } from '@/components/hooks/useFetch';
import { coerceTo, maybe } from '@/services/response/responseAs';

import type { DonViItem } from '../types';

export const PREFIX = 'app/features/ideas_v2/';

/** Decisions on an idea: approve, refuse, restore. The first two are also states of an idea. */
export const DUYET = 'DUYET';
export const TU_CHOI = 'TU_CHOI';
export const KHOI_PHUC = 'KHOI_PHUC';

const item = {
  idPost: 0,
  maNS: '',
  noiDung: '',
  ngayTao: '',
  nguoiTao: '',
  tenDonvi: '',
  /** The decision by which it was rewarded. */
  maQD_KT_ID: maybe(0),
};
/** A post of the staff network that tells of an idea. */
export type IdeaV2Item = typeof item;
export const posted = { results: [item] };

const detail = {
  yTuong: {
    idPost: 0,
    type_Duyet: '',
    /** The last level that has approved it; missing before the first. */
    level_Action: maybe(0),
  },
  files: [{ idFile: 0, type: '', link: '' }],
  reviewers: [{ maNS: '', hoTen: '', tenPhongBan: '', tenDonViCha: '', reason: '' }],
};
/** Approval state of an idea, with its files and what its reviewers have said. */
export type IdeaV2Detail = typeof detail;

/** Finds the lists of files and reviewers by the fields of their rows, as their names differ between back ends. */
export function readDecided(reply: unknown) {
  const { results } = coerceTo({ results: {} }, reply);
  const listOf = (field: string) =>
    Object.values(results).find(list => Array.isArray(list) && list.some(row => row && field in row));
  return coerceTo(
    { results: detail },
    { results: { ...results, files: listOf('idFile'), reviewers: listOf('reason') } },
  );
}

export interface IdeasQuery {
  /** ID of the tab. */
  filter_id: number;
  /** The codes of branches, each with a comma behind it; none for all. */
  lst_dv: string;
}

export type IdeaAction = typeof DUYET | typeof TU_CHOI | typeof KHOI_PHUC;

/** The loaded branches, with the state of the request. */
export type Branches = Pick<FetchResult<DonViItem[]>, 'data' | 'state' | 'reload'>;
