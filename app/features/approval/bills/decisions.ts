import type { Decision } from '@/components/documents/DecisionBar';
import { Strings } from '@/i18n';
import { AppColors } from '@/theme';

import { putBillDetailPXTPStart, putBillDetailPXVTStart } from './requests';
import { billRights, holdsOne } from './rights';
import { CANCELLED } from './states';
import type { BillDecision, BillHeaderRecord, BillType } from './types';

/** The bill with its type and ID, and the user's approval rights. */
export interface OpenBill extends BillHeaderRecord {
  type: BillType;
  id: number | string;
  permission: number[];
}

const put = { PXVT: putBillDetailPXVTStart, PXTP: putBillDetailPXTPStart };

const send =
  (decision: BillDecision): Decision<OpenBill>['send'] =>
  (bill, { tell }) =>
    put[bill.type](bill, bill.id, decision, tell);

const signsFirst = ({ type, permission }: OpenBill) => holdsOne(permission, billRights[type].manager);
const signsSecond = ({ type, permission }: OpenBill) => holdsOne(permission, billRights[type].director);

export function billDecisions(): Decision<OpenBill>[] {
  const { billChoHuyDuyet, lblDuyet } = Strings.screens.Approval;
  const approvedBy = (signer: string) => ({
    label: `${signer} ${lblDuyet.toUpperCase()}`,
    fill: AppColors.green,
    question: ({ soPhieu }: OpenBill) => ({
      title: Strings.screens.welcome.functions.browse,
      text: soPhieu,
      about: `${signer} ${lblDuyet.toLowerCase()}`,
    }),
  });
  return [
    {
      label: billChoHuyDuyet.toUpperCase(),
      role: 'refuse',
      visible: bill => signsFirst(bill) || signsSecond(bill),
      disabled: ({ trangThai }) => trangThai === CANCELLED,
      question: ({ soPhieu }) => ({ title: billChoHuyDuyet, text: soPhieu, icon: 'error' }),
      send: send('cancel'),
    },
    {
      ...approvedBy('TP'),
      visible: signsFirst,
      disabled: ({ nguoiPheDuyet1 }) => nguoiPheDuyet1 !== undefined,
      send: send('manager-ok'),
    },
    {
      ...approvedBy('GĐ'),
      visible: signsSecond,
      // The director can also approve a cancelled bill.
      disabled: ({ trangThai, nguoiPheDuyet1, nguoiPheDuyet2 }) =>
        trangThai !== CANCELLED && (nguoiPheDuyet2 !== undefined || nguoiPheDuyet1 === undefined),
      send: send('director-ok'),
    },
  ];
}
