import type { ChosenId } from '@/utils/chosenId';

const chiNhanh = { maCN: '01' as ChosenId<string>, tenCN: 'Xưởng may Bình Minh' };

/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  PackingListXuatDetail: { id_ListXuat: 106, chiNhanh, hangTreo: false },
  CreateExportProduct: { id_ListXuat: 101, chiNhanh, hangTreo: true },
};
