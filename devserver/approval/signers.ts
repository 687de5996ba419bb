import { colleaguesAs, type Person } from '../company';
import { pick } from '../demo';

/** Number of approval levels that a person may sign: two for a chief accountant, all for the director. */
const levelOf = ({ maChucVu }: Person) => ({ GD: 9, KTT: 2 })[maChucVu] ?? 0;

export const mayDecide = (user: Person, level: number) => level < levelOf(user);

/** Signer of a generated document. */
export const signer = (level: number, number: number) => pick(colleaguesAs(level < 2 ? 'KTT' : 'GD'), number);

/** Some endpoints report a missing right with status 200 and this response. */
export const noRight = { code: 'KHONG_CO_QUYEN', message: 'Bạn không có quyền duyệt ở cấp này' };
