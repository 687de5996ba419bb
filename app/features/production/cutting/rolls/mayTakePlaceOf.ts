import { dialogs } from '@/notices/dialogs';

import { rollName } from './rollName';

interface Named {
  cayVai: string;
  soLot: string;
}
const nameOf = ({ cayVai, soLot }: Named) => rollName(cayVai.trim(), soLot.trim());

/** Whoever types the next roll into the form of one just stored mostly means to add it. */
export async function mayTakePlaceOf(stored: Named, next: Named) {
  const [before, now] = [stored, next].map(nameOf);
  const question = `${before} vừa lưu sẽ đổi thành ${now}. Để thêm một cây nữa, hãy quay lại danh sách.`;
  return before === now || dialogs.ask('Đổi cây vải', question, ['Đổi', 'Hủy']);
}
