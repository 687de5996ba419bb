/** The tabs of the approval, each with its list in the slice. */
export const FilterIdea = [
  { id: 1, name: 'Duyệt 1', list: 'dataDuyet1' },
  { id: 2, name: 'Duyệt 2', list: 'dataDuyet2' },
  { id: 3, name: 'Duyệt 3', list: 'dataDuyet3' },
  { id: 4, name: 'Đã Duyệt', list: 'dataDaDuyetAll' },
  { id: 5, name: 'Từ chối', list: 'dataCancel' },
] as const;

export const REPORT = { id: 6, name: 'Báo cáo' };
export const tabs = [...FilterIdea, REPORT];

const APPROVED = FilterIdea[3];

export const listOf = (id: number) => (FilterIdea.find(tab => tab.id === id) ?? APPROVED).list;

/** The tab that a notification names, as a number or text. */
export const openedTab = (id: unknown): number => (tabs.find(tab => tab.id === Number(id)) ?? APPROVED).id;
