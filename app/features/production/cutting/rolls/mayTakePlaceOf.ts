import { dialogs } from '@/notices/dialogs';

import { rollName } from './rollName';

interface Named {
  cayVai: string;
  soLot: string;
}
const nameOf = ({ cayVai, soLot }: Named) => rollName(cayVai.trim(), soLot.trim());

/**
 * Asks before a saved roll becomes another one, as the user probably means to add the next roll.
 * `known` are the saved roll and versions that were sent without getting a response: the user has confirmed
 * those already.
 */
export async function mayTakePlaceOf(known: readonly Named[], next: Named) {
  const names = known.map(nameOf);
  const now = nameOf(next);
  const question = `${names[0]} sẽ bị thay bằng ${now}. Muốn thêm cây khác, vui lòng quay lại danh sách.`;
  return names.includes(now) || dialogs.ask('Đổi cây vải', question, ['Đổi', 'Hủy']);
}
