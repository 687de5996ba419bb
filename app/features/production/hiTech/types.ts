import { maybe } from '@/store/told';

/** Software that a unit of the company has ordered. */
export const lumOrderItem = { id: 0, tenPhanMem: '', tenDonVi: '', ngayDatHang: '' };
export type LumOrderItem = typeof lumOrderItem;

/** What an order has beyond its row. */
export const lumOrder = { detail: { moTa: maybe('') }, files: [{ tenFile: '', duongDan: '' }] };
