import { dialogs } from '@/notices/dialogs';

import { rollName } from './rollName';

interface Named {
  cayVai: string;
  soLot: string;
}
const nameOf = ({ cayVai, soLot }: Named) => rollName(cayVai.trim(), soLot.trim());

/**
 * Whoever types the next roll into the form of one just stored mostly means to add it. `known` is that one, with what the
 * user has sent since without an answer: of that he was asked before.
 */
export async function mayTakePlaceOf(known: readonly Named[], next: Named) {
  const names = known.map(nameOf);
  const now = nameOf(next);
  const question = `${names[0]} vừa lưu sẽ đổi thành ${now}. Để thêm một cây nữa, hãy quay lại danh sách.`;
  return names.includes(now) || dialogs.ask('Đổi cây vải', question, ['Đổi', 'Hủy']);
}
