import { shared } from '../area';
import { colleagues } from '../company';
import { pick, thisMinute, times } from '../demo';
import { records } from '../records';
import { talks } from './chatTexts';

const MINUTE = 60_000;

export interface Message {
  id: string;
  nguoiGui: string;
  noiDung: string;
  /** Path on the file server. */
  picture?: string;
  created: number;
  id_Support_CongDoan?: number;
}

export interface Room {
  id: number;
  /** Empty for a chat between two people. */
  name: string;
  picture?: string;
  members: string[];
  /** Newest first. */
  messages: Message[];
  /** ID of the last message that each member has read. */
  read: Map<string, string>;
}

/** Generates a conversation of several days. Its last message is `ago` minutes old, and the members take turns. */
function talk(
  newId: () => string,
  members: string[],
  lines: readonly string[],
  count: number,
  ago: number,
): Message[] {
  const spoken = times(count, (number): Message => {
    const isSummarised = number === count - 9;
    return {
      id: newId(),
      nguoiGui: pick(members, (number * number) >> 2),
      noiDung: pick(lines, number - 1),
      created: thisMinute() - (ago + (count - number) * 4 + ((count - number) >> 2) * 95) * MINUTE,
      ...(number % 14 === 6 && { noiDung: '', picture: `posts/Mẫu ${number}.png` }),
      ...(isSummarised && { id_Support_CongDoan: 1 }),
    };
  });
  return spoken.reverse();
}

/** Chat rooms of the demo company. */
function demoRooms(newId: () => string): Room[] {
  const [boss, inspector, keeper, , accountant, worker] = [1, 102, 203, 304, 506, 405].map(
    number => `QEL${String(number).padStart(6, '0')}`,
  );
  const [first, second, third, fourth] = colleagues.map(({ maNS }) => maNS);
  const sewers = colleagues.filter(({ maBoPhan }) => maBoPhan === 'CM5').map(({ maNS }) => maNS);
  const rooms: [name: string, members: string[], talk: number, count: number, ago: number, unread: number][] =
    [
      ['Chuyền may 5', [sewers[0], boss, worker, ...sewers.slice(1), inspector], 0, 75, 6, 3],
      ['Kế hoạch sản xuất AK-2201', [first, boss, inspector, keeper, accountant], 1, 24, 48, 7],
      ['', [boss, first], 2, 5, 130, 1],
      ['', [accountant, boss], 2, 9, 1500, 0],
      ['Ban tổ chức hội thao', [second, third, fourth, boss, keeper], 1, 12, 4200, 0],
      ['', [inspector, worker], 2, 4, 300, 0],
    ];
  return rooms.map(([name, members, number, count, ago, unread], index) => {
    const messages = talk(newId, members, talks[number], count, ago);
    const read = new Map(members.map(maNS => [maNS, messages[maNS === boss ? unread : 0].id]));
    return { id: index + 1, name, members, messages, read };
  });
}

/** Chat rooms. They are shared, as other areas mark messages too. */
export const chatRooms = shared(() => {
  let lastMessage = 0;
  const newId = () => `TN${++lastMessage}`;
  return { newId, rooms: records(demoRooms(newId), 'id', 'ROOM_404', 'Nhóm trò chuyện không còn nữa') };
});
