/*
 * Puts together the QA leaders' area: who holds its rights, the lists that the app's forms choose
 * from, and the routes for checks, fixes and reports. The lists are derived on request from the
 * company's units and teams and from the catalogues. Checks, fixes and reports are built from the
 * same accounts.
 */
import type { askUnits } from '@/features/quality/qaLeader/lineChecks';
import type * as app from '@/features/quality/qaLeader/requests';

import type { Area, ReplyTo } from '../../area';
import { orderedOf, sewingTeams, units } from '../../company';
import { sewn } from '../catalogue';
import { solutions } from './catalogue';
import { checkRoutes } from './checks';
import { officeOf } from './findings';
import { fixRoutes } from './fixes';
import { reportRoutes } from './reports';

/**
 * In the list of units, donViID is the quality office's ID from officeOf, while donViID_Cha keeps
 * the unit's own, which also links the teams to it.
 */
export const qaLeader: Area = (accounts, outside) => ({
  holders: { QEL000102: ['qaLeaderView', 'qaLeaderAdd'], QEL000422: ['qaLeaderView'] },
  routes: {
    'GET /zund/api/qa-leader/units': (): ReplyTo<typeof askUnits> => ({
      donvi: units.map(({ donViID, maDonVi, tenDonVi }) => ({
        donViID: officeOf(donViID),
        donViID_Cha: donViID,
        maDonVi,
        tenDonVi,
        message: 'OK',
        phongban: sewingTeams
          .filter(team => team.donViID === donViID)
          .map(({ phongBanID, tenPhongBan }) => ({
            phongBanID,
            tenBoPhan: tenPhongBan,
            donViID_Cha: donViID,
            message: 'OK',
          })),
      })),
      maHang_AIDashboard: undefined,
      maHang_QALeader: units.flatMap(({ donViID }) => {
        const teams = sewingTeams.filter(team => team.donViID === donViID);
        const sewnThere = sewn.filter(held => teams.some(({ phongBanID }) => phongBanID === held.phongBanID));
        // The Set compares items by reference, so two teams of a unit that share an item object
        // give one row. The same item sewn in two units gives a row for each.
        return [...new Set(sewnThere.map(({ item }) => item))].map(({ maHang, maHang_ID }) => ({
          maHang,
          id_MaHang: maHang_ID,
          donViID,
          soLuong: orderedOf(maHang),
          trangThai_MaHang: Number(maHang_ID === 3),
          message: maHang_ID === 8 ? 'Mã hàng chưa có tài liệu kỹ thuật' : 'OK',
        }));
      }),
    }),
    'GET /zund/api/qa-leader/causes': (): { results: ReplyTo<typeof app.askCauses> } => ({
      results: solutions.map(({ department: _, ...solution }) => solution),
    }),
    'GET /zund/api/qa-leader/notified': ({ query }): { results: ReplyTo<typeof app.askNotified> } => {
      // Split into whole IDs, so "1,12" asks for 1 and 12 and doesn't match 2.
      const asked = query.id_GiaiPhap.split(',');
      const departments = solutions
        .filter(({ id_GiaiPhap }) => asked.includes(String(id_GiaiPhap)))
        .map(({ department }) => department);
      // Keeps the first department of each name: for A, B, A the third is found at index 0, not 2,
      // and is dropped.
      return {
        results: departments.filter(
          ({ name }, index) => departments.findIndex(other => other.name === name) === index,
        ),
      };
    },
    ...checkRoutes(accounts, outside),
    ...fixRoutes(accounts),
    ...reportRoutes(accounts),
  },
});
