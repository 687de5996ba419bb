import { maybe } from '@/services/response/responseAs';

/** Software that a unit of the company has ordered. */
export const lumOrderItem = { id: 0, tenPhanMem: '', tenDonVi: '', ngayDatHang: '' };
export type LumOrderItem = typeof lumOrderItem;

/** Details of an order that the list doesn't have. */
export const lumOrder = { detail: { moTa: maybe('') }, files: [{ tenFile: '', duongDan: '' }] };
