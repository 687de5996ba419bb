import * as actions from './actions';

/** What can be done with the entries of a section, and how their end is told. */
export const changes = {
  family: {
    name: 'nhân thân',
    add: actions.onAddHrm_Relative,
    edit: actions.onEditHrm_Relative,
    remove: actions.onDeleteHrm_Relative,
    told: { add: 'THÊM', edit: 'CẬP NHẬT NHÂN THÂN', remove: 'XOÁ NHÂN THÂN' },
  },
  companies: {
    name: 'công ty cũ',
    add: actions.onAddHrm_CongTyCu,
    edit: actions.onEditHrm_CongTyCu,
    remove: actions.onDeleteHrm_CongTyCu,
    told: { add: 'THÊM CÔNG TY CŨ', edit: 'CẬP NHẬT CÔNG TY CŨ', remove: 'XOÁ CÔNG TY CŨ' },
  },
};

export type ChangeableType = keyof typeof changes;
export type Step = 'add' | 'edit' | 'remove';
