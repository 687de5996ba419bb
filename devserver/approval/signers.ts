import { colleaguesAs, type Person } from '../company';
import { pick } from '../demo';

/** How high a person may sign: a chief accountant the first levels, the director all. */
const levelOf = ({ maChucVu }: Person) => ({ GD: 9, KTT: 2 })[maChucVu] ?? 0;

export const mayDecide = (user: Person, level: number) => level < levelOf(user);

/** Who has signed an invented paper. */
export const signer = (level: number, number: number) => pick(colleaguesAs(level < 2 ? 'KTT' : 'GD'), number);

/** Some operations refuse in a normal reply. */
export const noRight = { code: 'KHONG_CO_QUYEN', message: 'Bạn không có quyền duyệt ở cấp này' };
