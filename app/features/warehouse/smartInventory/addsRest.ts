import type { Correction } from '@/services/request';
import { asBefore, takenBack } from '@/services/takenBack';
import type { Numeric } from '@/utils/numbers';

/**
 * For rolls that were put on a document without an answer, with others chosen since: only those still have to go.
 * Undefined where one was taken out or its quantity corrected.
 */
export const addsRest =
  <Field extends string>(field: Field) =>
  (
    _: unknown,
    corrected: Record<Field, readonly unknown[]>,
    first: Record<Field, readonly unknown[]>,
  ): Correction | undefined => {
    const [now, stored] = [corrected, first].map(sent => sent[field].map(roll => JSON.stringify(roll)));
    const rest = corrected[field].filter((_roll, place) => !stored.includes(now[place]));
    const isWhole = rest.length > 0 && stored.every(roll => now.includes(roll));
    return isWhole ? { data: { ...corrected, [field]: rest } } : undefined;
  };

interface Issued {
  id_TheKhoCuon: number;
  soLuong_Xuat?: Numeric;
}
const idOf = ({ id_TheKhoCuon }: Issued) => id_TheKhoCuon;

interface Rolls {
  listTheKhoCuon: readonly Issued[];
}

/** The same, and where more was corrected, the document's rolls are taken off and issued anew. */
export const issuesAnew =
  <Sent extends Rolls, Roll extends Issued>(
    askRolls: (sent: Sent) => Promise<readonly Roll[]>,
    urlOf: (roll: Roll) => string,
  ) =>
  async (_: unknown, corrected: Sent, first: Sent) => {
    const rest = addsRest('listTheKhoCuon')(_, corrected, first);
    if (rest) return rest;
    const replacement = takenBack(
      first.listTheKhoCuon,
      await askRolls(first),
      // Of a roll that was on it before, more would be taken off.
      (held, sent) => idOf(held) === idOf(sent) && Number(held.soLuong_Xuat) === Number(sent.soLuong_Xuat),
      roll => ({ url: urlOf(roll), method: 'delete', data: roll }),
    );
    const listTheKhoCuon = asBefore(corrected.listTheKhoCuon, first.listTheKhoCuon, idOf, 'soLuong_Xuat');
    return replacement && { ...replacement, data: { ...corrected, listTheKhoCuon } };
  };
