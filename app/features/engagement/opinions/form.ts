import type { HrmChatMessage } from '@/features/hrm/types';
import { collectErrors } from '@/utils/validation';

import type { NewOpinion, NguoiGiaiQuyetItem } from './types';

const SHORTEST = 5;

export const isTooShort = (text: string) => text.trim().length < SHORTEST;
export const TOO_SHORT = 'Vui lòng nhập nội dung có nhiều ký tự hơn!';

type Message = Pick<HrmChatMessage, 'id' | 'nguoiGui' | 'hoTen' | 'noiDung'>;

/** Fields of the officer's form. The chat messages to sum up are given in the order they were written. */
export function fieldsOf(said: readonly Message[] = []) {
  const [first] = said;
  const isOneVoice = said.every(({ nguoiGui }) => nguoiGui === first.nguoiGui);
  const textOf = ({ hoTen, noiDung }: Message) => (isOneVoice ? noiDung : `${hoTen}: ${noiDung}`);
  return {
    department: undefined as number | undefined,
    person: (first && isOneVoice
      ? { maNS: first.nguoiGui, hoTen: first.hoTen, tenChucVu: '' }
      : undefined) as NguoiGiaiQuyetItem | undefined,
    noiDung_PhanAnh: said
      .filter(({ noiDung }) => noiDung)
      .map(textOf)
      .join('\n'),
    nguyenNhan: '',
    giaiQuyet: '',
    ketQua: '',
    listNguoiGiaiQuyet: [] as NguoiGiaiQuyetItem[],
    messages: said.map(({ id }) => id),
  };
}
export type OpinionFields = ReturnType<typeof fieldsOf>;

export const refusalsOfOpinion = ({ department, person, noiDung_PhanAnh }: OpinionFields) =>
  collectErrors({
    department: [!department && !person, 'Vui lòng chọn bộ phận'],
    noiDung_PhanAnh: [isTooShort(noiDung_PhanAnh), TOO_SHORT],
  });

export const toSend = ({ department, person, ...entered }: OpinionFields): NewOpinion => ({
  ...entered,
  phongBanID: department,
  maNS: person?.maNS,
});
