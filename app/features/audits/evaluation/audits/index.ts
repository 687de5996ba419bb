import { isWarning, type NotificationRule } from '@/features/main/notification/rules';
import type { Feature } from '@/features/manifest';
import { formatDate } from '@/utils/dates';

import { showAudit5S, showAuditPre5S } from '../permissions';
import { texts } from '../texts';
import type { AuditType } from './kinds';
import type { ErrorId, OpenedAudit } from './types';

declare global {
  namespace App {
    interface Routes {
      Audit5SMenu: undefined;
      Audit5SList: { type: AuditType };
      Audit5SDetail: { type: AuditType; audit: OpenedAudit };
      Audit5SErrors: undefined;
      Audit5SErrorDetail: ErrorId & { canUpdate?: boolean };
      AuditATVSList: undefined;
      AuditATVSDetail: { audit: OpenedAudit };
    }
  }
}

/** Identifies an audit by unit and day, as it has no ID before it is saved. */
const auditOf = ({ donViID, ngayKiemTra }: OpenedAudit) => [donViID, formatDate(ngayKiemTra, 'YYYY-MM-DD')];

const error5S: NotificationRule = {
  when: notice => !isWarning(notice),
  route: 'Audit5SErrorDetail',
  params: ({ ID_KiemTra, TieuChi_ID }) => ({ id_KiemTra: ID_KiemTra, tieuChi_ID: TieuChi_ID }),
};

const { label } = texts;
const sees5S = () => showAudit5S() || showAuditPre5S();
const lists = { screen: 'Audit5SList' as const };

/** Audits of a unit on one day: 5S, safety and hygiene. What failed is mended and confirmed. */
export const audits: Feature = {
  key: 'audits/evaluation/audits',
  routes: {
    Audit5SMenu: () => import('./screens/Audit5SMenu'),
    Audit5SList: () => import('./screens/Audit5SList'),
    Audit5SDetail: () => import('./screens/Audit5SDetail'),
    Audit5SErrors: () => import('./screens/Audit5SErrors'),
    Audit5SErrorDetail: () => import('./screens/Audit5SErrorDetail'),
    AuditATVSList: () => import('./screens/AuditATVSList'),
    AuditATVSDetail: () => import('./screens/AuditATVSDetail'),
  },
  records: {
    Audit5SDetail: ({ type, audit }) => [type, ...auditOf(audit)],
    AuditATVSDetail: ({ audit }) => auditOf(audit),
    Audit5SErrorDetail: ({ id_KiemTra, tieuChi_ID }) => `${id_KiemTra} ${tieuChi_ID}`,
  },
  menus: {
    HomeEvaluation: [
      { place: 4, label: label.evaluation5S, ...lists, params: { type: 0 }, visible: sees5S },
      { place: 5, label: label.auditSafe, ...lists, params: { type: 1 }, visible: sees5S },
      { place: 9, label: label.audit5SErrors, screen: 'Audit5SErrors' },
    ],
    // Names and rights are crossed on purpose.
    Audit5SMenu: [
      { place: 1, label: label.auditPre5S, ...lists, params: { type: 0 }, visible: showAudit5S },
      { place: 2, label: label.audit5S, ...lists, params: { type: 1 }, visible: showAuditPre5S },
    ],
  },
  notifications: {
    push: [{ is: ['evaluation5S'], ...error5S, delay: 500 }],
    list: [{ has: 'evaluation5S', ...error5S }],
  },
};
