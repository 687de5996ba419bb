/*
 * Serves and edits the positions of each sewing line, holding them in a map that is filled when
 * the area is created and lives only in memory. Reading adds the worker's name to the stored ids,
 * while saving and deleting replace a line's whole list in the map. All routes require the same
 * right.
 */
import type * as app from '@/features/quality/staffReports/requests';
import type { Position } from '@/features/quality/staffReports/types';

import { type Area, type ReplyTo, withRight } from '../area';
import { people, sewingTeams } from '../company';
import { times } from '../demo';
import { machinesAt, parkOf } from '../device/park';
import { Refusal } from '../http';
import { part } from '../records';
import { sewersOf, staffOfLine } from './inspections';

type StoredPosition = Omit<Position, 'nhanSu'>;

/** Positions on the sewing lines, with their machine and worker. */
export const staffReports: Area = accounts => {
  const machinesOf = (phongBanID: unknown) =>
    machinesAt(parkOf(accounts), phongBanID).map(({ soTheTaiSan }) => soTheTaiSan);
  // Keys are text because ids arrive as text from URLs. A line with fewer than three machines or
  // sewers gets positions with undefined in their place.
  const lines = new Map(
    sewingTeams.map(team => [
      String(team.phongBanID),
      times(3, (soTT): StoredPosition => ({
        soTT,
        soTheTaiSan: machinesOf(team.phongBanID)[soTT - 1],
        maNS_ID: sewersOf(team)[soTT - 1]?.maNS_ID,
      })),
    ]),
  );
  // Lines outside the map are refused, so writing can't create new ones.
  const lineOf = (phongBanID: unknown) => {
    const line = lines.get(String(phongBanID));
    if (!line) throw new Refusal(404, 'QC_404', 'Không tìm thấy chuyền');
    return line;
  };
  const guarded = (handler: Parameters<typeof withRight>[1]) => withRight('qcInEndLine', handler);
  return {
    routes: {
      'GET /zund/api/qc/line/positions': guarded(({ query }): ReplyTo<typeof app.getPositions> =>
        lineOf(query.phongBanID).map(position => {
          const person = people.find(({ maNS_ID }) => maNS_ID === position.maNS_ID);
          return { ...position, nhanSu: person && { hoTen: person.hoTen } };
        }),
      ),
      'GET /zund/api/qc/line/positions/staff': guarded(({ query }): ReplyTo<typeof app.getStaffOfLine> =>
        staffOfLine(query.phongBanID).map(person => part(person, 'maNS', 'maNS_ID', 'hoTen')),
      ),
      'POST /zund/api/qc/line/positions': guarded(({ body }) => {
        const line = lineOf(body.phongBanID);
        const machines = machinesOf(body.phongBanID);
        const sent: StoredPosition[] = body.positions;
        // All machines are checked before anything is stored, so a refused request leaves the line
        // unchanged.
        const unknown = sent.find(({ soTheTaiSan }) => !machines.includes(soTheTaiSan));
        if (unknown)
          throw new Refusal(400, 'QC_400', `Chuyền không có tài sản mang thẻ ${unknown.soTheTaiSan}`);
        // Sent positions replace those with the same number and the rest stay: with 1, 2, 3 held
        // and 2, 4 sent, the line ends up with 1, 2, 3, 4.
        const others = line.filter(held => !sent.some(({ soTT }) => soTT === held.soTT));
        lines.set(
          String(body.phongBanID),
          [...others, ...sent].sort((a, b) => a.soTT - b.soTT),
        );
      }),
      'DELETE /zund/api/qc/line/positions/:phongBanID/:soTT': guarded(({ params }) => {
        // The remaining positions keep their numbers, and an unknown number changes nothing.
        const left = lineOf(params.phongBanID).filter(({ soTT }) => String(soTT) !== params.soTT);
        lines.set(params.phongBanID, left);
      }),
    },
  };
};
