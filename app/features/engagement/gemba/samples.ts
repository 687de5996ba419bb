/*
 * Provides example params for the feature's routes; the user sample covers a whole year (week 0),
 * the branch sample the week from `weekOf`.
 */
import { weekOf } from './weeks';

const { week, year } = weekOf(undefined);

/** Route params for the tests in `tests/phone`. */
export const samples: Partial<App.Routes> = {
  GembaWalkTab: { loaiGemba: 1 },
  GembaWalkDetail: { id: 1 },
  GembaWalkEdit: { id: 1 },
  GembaWalkUser: {
    maNS_ID: 413,
    hoTen: 'Lý Thu Sương',
    tenDonVi: 'Xưởng may Bình Minh',
    week: 0,
    year,
  },
  GembaWalkBranch: { donVi: { donViID: 101, tenDonVi: 'Xưởng may Bình Minh' }, week, year, loaiGemba: 1 },
};
