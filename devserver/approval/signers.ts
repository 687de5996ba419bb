import type { Person } from '../company';

/** How high a person may sign: a chief accountant the first levels, the director all. */
const levelOf = ({ maDonVi }: Person) => ({ BGD: 9, KT: 2 })[maDonVi] ?? 0;

export const mayDecide = (user: Person, level: number) => level < levelOf(user);

/** Some operations refuse in a normal reply. */
export const noRight = { code: 'KHONG_CO_QUYEN', message: 'Bạn không có quyền duyệt ở cấp này' };
