/*
 * Keeps a list of card updates in memory, newest first, and answers from it which card number a
 * person has now. Two routes add to the list through one function that checks the number; the
 * others read the history, an update's two photos or a person's number. A number found in the list
 * takes precedence over the one in the person's own record, which is never changed here.
 */
import type * as app from '@/features/account/updateCccd/requests';
import type { CccdHistoryEntry } from '@/features/account/updateCccd/types';
import type * as hrm from '@/features/hrm/citizenId/requests';

import type { Area, ReplyTo } from '../../area';
import { colleagues, type Person } from '../../company';
import { day, pick, times } from '../../demo';
import { picture } from '../../files';
import { Refusal } from '../../http';
import { page, part } from '../../records';

interface Update extends CccdHistoryEntry {
  mat_truoc?: File;
  mat_sau?: File;
}

/**
 * Pads to 12 digits, the longer of the two lengths that `store` accepts: 102 becomes 079195555102.
 */
const cardOf = (number: number) => `07919${String(number).padStart(7, '5')}`;

/** Returns a photo as base64. The demo's own updates have none, so they get a drawn card. */
const base64 = async (photo: File | undefined, side: string) =>
  (photo ? Buffer.from(await photo.arrayBuffer()) : picture(side, 860, 540)).toString('base64');

const written = (name: string) => name.replace(/\s/g, '').toLowerCase();

/** Citizen-ID cards (CCCD): the numbers that the company knows, and who has updated theirs. */
export const updateCccd: Area = accounts => {
  const updates = times(34, (number): Update => {
    const { maNSID, hoTen, soCMT } = pick(colleagues, number * 3);
    return {
      idNhanSu: maNSID,
      hoTen,
      diaChi: `Ấp ${1 + (number % 6)}, xã Bình Minh, Vĩnh Long`,
      cccd: cardOf(maNSID),
      cmnd: soCMT,
      createdAt: day(-1 - Math.floor(number / 4), 16 - (number % 4)),
    };
  });
  // The list is newest first, so the first match is the person's latest number; without a match it
  // is `undefined`.
  const updatedNumber = ({ maNSID }: Person) => updates.find(({ idNhanSu }) => idNhanSu === maNSID)?.cccd;

  const numberOf = (person: Person) => updatedNumber(person) ?? person.soCMT;

  const store = (update: Update) => {
    // Checks before the list is touched. A valid update goes to the front, which is what makes
    // `find` return the latest one.
    if (!/^\d{11,12}$/.test(update.cccd)) throw new Refusal(400, 'CCCD_INVALID', 'Số CCCD không hợp lệ');
    updates.unshift(update);
  };

  return {
    routes: {
      'POST /zund/api/citizen-id/check': ({ body }): { results: ReplyTo<typeof app.onCheckQr> } => {
        // The first person who passes any one test is taken. An empty `cmnd` is left out of the
        // comparison, or it would match a person whose number is empty.
        const found = accounts.people.find(
          person =>
            person.maNS === body.maNS ||
            (!!body.cmnd && person.soCMT === body.cmnd) ||
            (written(person.hoTen) === written(body.hoTen) && person.ngaySinh === body.ngaySinh),
        );
        return { results: { SoCMT: found ? numberOf(found) : '' } };
      },
      'GET /zund/api/citizen-id/updates': ({ query }): ReplyTo<typeof app.getHistory> => ({
        results: page(updates, query, 20).map(entry =>
          part(entry, 'idNhanSu', 'createdAt', 'hoTen', 'diaChi', 'cccd', 'cmnd'),
        ),
      }),
      'GET /zund/api/citizen-id/updates/:idNhanSu': async ({ params, query }) => {
        // Without `createdAt` in the query the first condition decides alone, which gives the
        // person's latest update.
        const update = updates.find(
          ({ idNhanSu, createdAt }) =>
            idNhanSu === Number(params.idNhanSu) && [undefined, createdAt].includes(query.createdAt),
        );
        if (!update) throw new Refusal(404, 'CCCD_404', 'Không tìm thấy lần cập nhật này');
        const { mat_truoc, mat_sau } = update;
        return {
          results: {
            mat_truoc: await base64(mat_truoc, 'Mặt trước'),
            mat_sau: await base64(mat_sau, 'Mặt sau'),
          },
        };
      },
      'POST /zund/api/citizen-id/updates': ({ body }) => {
        // Compares with the number in force: once a person has updated to a new number, the old
        // one no longer finds them.
        const employee = accounts.people.find(person => numberOf(person) === body.SoCMT);
        if (!employee) throw new Refusal(404, 'CCCD_404', 'Không tìm thấy nhân sự có số này');
        store({ ...body, idNhanSu: employee.maNSID, createdAt: new Date().toISOString() });
      },
      'GET /zund/api/hrm/citizen-id': (_, user): { results: ReplyTo<typeof hrm.checkCCCD> } => ({
        // The accountant has never submitted her card.
        results: { soCCCD: updatedNumber(user) ?? (user.maNS === 'QEL000506' ? '' : user.soCMT) },
      }),
      'POST /zund/api/hrm/citizen-id': (
        { body },
        { maNSID, hoTen, soCMT },
      ): { results: ReplyTo<typeof hrm.updateCCCD> } => {
        const [mat_truoc, mat_sau] = body.files;
        const whose = { idNhanSu: Number(body.idNhanSu ?? maNSID), hoTen, cmnd: soCMT, diaChi: '' };
        store({ ...whose, cccd: body.soCCCD, mat_truoc, mat_sau, createdAt: new Date().toISOString() });
        return { results: 'SUCCESS' };
      },
    },
  };
};
