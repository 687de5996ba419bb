import { actionsOf } from '@/store/actions';
import type { Told } from '@/utils/common';

import { PREFIX } from '../types';
import type {
  FormerEmployerRecord,
  ProfileSection,
  RelationKind,
  RelativeCandidate,
  RelativeRecord,
} from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ProfileSagas);

type Answer<R> = (reply: R) => void;

/** "SUCCESS" where the change was made; anything else refuses it. */
export interface Outcome {
  message: string;
}

const change = <D>(data: D, onSuccess?: Answer<Outcome>) => ({ data, onSuccess });

export interface Added<R> {
  param: R;
  /** Whose record it becomes a part of. */
  maNS_ID: number;
}
export interface Edited<R> {
  id: number;
  param: R;
}

export const getHrm_Detail = action(
  'HRM_GET_DETAIL',
  (payload: { maNS_ID: number }, onSuccess?: Answer<Told<ProfileSection>>) => ({ payload, onSuccess }),
);
export const getHrm_Relatives = action('HRM_GET_RELATIVE', (onSuccess?: Answer<Told<RelationKind>>) => ({
  onSuccess,
}));
export const onSearchRelativeHrm = action(
  'HRM_SEARCH_RELATIVE_QEL',
  (data: { maNS: string }, onSuccess?: Answer<Told<RelativeCandidate>>) => ({ data, onSuccess }),
);

export const onAddHrm_Relative = action('HRM_ADD_RELATIVE', change<Added<RelativeRecord>>);
export const onEditHrm_Relative = action('HRM_EDIT_RELATIVE', change<Edited<RelativeRecord>>);
export const onDeleteHrm_Relative = action('HRM_DEL_RELATIVE', change<{ id: number }>);
export const onAddHrm_CongTyCu = action('HRM_ADD_CONG_TY_CU', change<Added<FormerEmployerRecord>>);
export const onEditHrm_CongTyCu = action('HRM_EDIT_CONG_TY_CU', change<Edited<FormerEmployerRecord>>);
export const onDeleteHrm_CongTyCu = action('HRM_DEL_CONG_TY_CU', change<{ id: number }>);
