import * as requests from './requests';

/** For each section that can be changed: the requests, and the texts that report their outcome. */
export const changes = {
  family: {
    name: 'nhân thân',
    add: requests.onAddHrm_Relative,
    edit: requests.onEditHrm_Relative,
    remove: requests.onDeleteHrm_Relative,
    told: { add: 'THÊM', edit: 'CẬP NHẬT NHÂN THÂN', remove: 'XOÁ NHÂN THÂN' },
  },
  companies: {
    name: 'công ty cũ',
    add: requests.onAddHrm_CongTyCu,
    edit: requests.onEditHrm_CongTyCu,
    remove: requests.onDeleteHrm_CongTyCu,
    told: { add: 'THÊM CÔNG TY CŨ', edit: 'CẬP NHẬT CÔNG TY CŨ', remove: 'XOÁ CÔNG TY CŨ' },
  },
};

/** How a record of this kind is stored. */
export interface Saves<R extends object> {
  add: ReturnType<typeof requests.addsRecord<R>>;
  edit: ReturnType<typeof requests.setsRecord<R>>;
}

export type ChangeableType = keyof typeof changes;
export type Step = 'add' | 'edit' | 'remove';
