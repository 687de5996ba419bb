import type { ChecklistItem, ReportConfig, StoredConfig } from './types';

const names = [
  ...['Kích thước thùng', 'Mặt thùng', 'Trọng lượng tịnh', 'Cả bì', 'Túi bóng', 'Số lượng/thùng', 'Phối cỡ'],
  ...['Thẻ giá', 'Nhãn treo', 'Vải chính', 'Vải lót', 'Bông', 'Nhãn chính', 'Nhãn sử dụng', 'Chỉ'],
  ...['Cúc, khuyết', 'Oze, cúc sắt', 'Dây luồn', 'Chốt'],
];

/** Checklist for packing and trims. Saved records refer to the IDs, so their order must not change. */
export const createInitList_preFinal = (): ChecklistItem[] =>
  names.map((name, index) => ({ id: index + 1, name, isSelected: true }));

const judged: Record<string, boolean> = { true: true, false: false };

/** Items missing in the saved checklist have passed. */
export const readConfig = (config: StoredConfig): ReportConfig => ({
  ...config,
  listCheck: createInitList_preFinal().map(item => {
    const stored = config.listCheck.find(({ id }) => id === item.id);
    return stored
      ? { ...item, ...stored, name: stored.name || item.name, isSelected: judged[stored.isSelected] ?? null }
      : item;
  }),
});

export const configToStore = (config: ReportConfig): StoredConfig => ({
  ...config,
  listCheck: config.listCheck
    .filter(({ isSelected }) => isSelected !== true)
    .map(item => ({ ...item, isSelected: item.isSelected === null ? 'none' : 'false' })),
});
