import type { FetchAction } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';

import { canUpdate5S, canUpdateATVS, canUpdatePre5S } from '../permissions';
import { texts } from '../texts';
import { audit5S, auditATVS, type AuditRequests, loadEmployees, uploadAuditATVSImage } from './requests';
import type { Employee, OpenedAudit, SavedAudit } from './types';

/** 0 are 5S audits, 1 safety audits. */
export type AuditType = 0 | 1;

/** What differs between the audits of a unit and day. */
export interface AuditKind extends Pick<SavedAudit, 'failScore'> {
  /** Part of the draft's key, with the audit's ID. */
  name: '5S' | 'safety' | 'hygiene';
  /** Type in the URLs; 0 for hygiene audits, which have no types. */
  loaiDG: number;
  title: string;
  /** Heading of the list's column of units. */
  unitHeading: string;
  requests: AuditRequests;
  mayUpdate: () => boolean;
  open: (audit: OpenedAudit) => void;
  /** Who can be at fault. */
  loadEmployees?: (donViID: number) => FetchAction<Employee[]>;
  /** Photos of a stored audit go up at once, not with its next save. */
  uploadImages?: typeof uploadAuditATVSImage;
}

const kindOf5S = (
  type: AuditType,
  name: AuditKind['name'],
  title: string,
  mayUpdate: () => boolean,
): AuditKind => ({
  name,
  loaiDG: type,
  title,
  unitHeading: 'ĐƠN VỊ',
  mayUpdate,
  requests: audit5S,
  loadEmployees,
  open: audit => navigate('Audit5SDetail', { type, audit }),
});
const kinds5S = [
  kindOf5S(0, '5S', texts.label.audit5S, canUpdatePre5S),
  kindOf5S(1, 'safety', texts.label.auditSafe, canUpdate5S),
];

/** `type` is missing if a home tile opens the screen. */
export const audit5SKind = (type: AuditType | undefined) => kinds5S[type === 0 ? 0 : 1];

export const hygieneKind: AuditKind = {
  name: 'hygiene',
  loaiDG: 0,
  title: texts.label.auditHS,
  unitHeading: 'ĐV',
  mayUpdate: canUpdateATVS,
  requests: auditATVS,
  failScore: 0,
  open: audit => navigate('AuditATVSDetail', { audit }),
  uploadImages: uploadAuditATVSImage,
};
