import type { Person } from '../company';

/** How high a person may sign: a chief accountant the first levels, the director all. */
const levelOf = ({ maChucVu }: Person) => ({ GD: 9, KTT: 2 })[maChucVu] ?? 0;

export const mayDecide = (user: Person, level: number) => level < levelOf(user);

/** Some operations refuse in a normal reply. */
export const noRight = { code: 'KHONG_CO_QUYEN', message: 'Bạn không có quyền duyệt ở cấp này' };
