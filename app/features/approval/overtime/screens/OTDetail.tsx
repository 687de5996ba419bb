import { useState } from 'react';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { unknownText, useFetch } from '@/components/hooks/useFetch';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { formatDate } from '@/utils/dates';
import { sumOf } from '@/utils/numbers';

import { canUpdateOvertime } from '../../permissions';
import { isUnsigned, overtimeDecisions } from '../decisions';
import { OTDepartmentTable } from '../OTDepartmentTable';
import { OTDetailForm } from '../OTDetailForm';
import { getOTDetail, loadOTListBranch } from '../requests';
import { OTDetailSlice } from '../slice';
import { otState, WAITING } from '../states';
import type { DonViItem } from '../types';

/** A request is a form while its author writes it, and a document to read and sign from then on. */
export default function OTDetail() {
  const { idThemGio, listDonVi } = useParams<'OTDetail'>();
  // Kept in state: the first save adds an ID to the route params, but the form must stay open.
  const [isNew] = useState(idThemGio === undefined);
  const detail = useFetch(isNew ? undefined : getOTDetail(idThemGio!));
  const { data: request } = detail;
  const [edits, setEdits] = useState(false);
  // The list passes its units, unless they weren't loaded yet.
  const known = listDonVi.length ? listDonVi : undefined;
  const asked = useFetch<DonViItem[]>(answer => (known ? undefined : loadOTListBranch(answer)), {
    reloads: false,
  });
  const units = { ...asked, data: known ?? asked.data };
  if (isNew) return <OTDetailForm units={units} />;

  const canEdit = request !== undefined && isUnsigned(request) && canUpdateOvertime();
  // Once shown, the form stays, also if a colleague submits the request meanwhile.
  if (canEdit && !edits && request.trangThai! < WAITING) setEdits(true);
  if (canEdit && edits) return <OTDetailForm request={request} units={units} />;

  const unit = units.data?.find(({ donViID }) => donViID === request?.donViID);
  return (
    <DocumentScreen
      slice={OTDetailSlice}
      title={Strings.screens.Approval.overtimeDetail}
      right={
        canEdit ? (
          <ButtonAction iconName="create-outline" label="Sửa" onPress={() => setEdits(true)} />
        ) : undefined
      }
      dataSource={detail}
      rows={
        request && [
          { label: 'Đơn vị', value: unit?.tenDonVi ?? unknownText(units) },
          { label: 'Ngày áp dụng', value: formatDate(request.ngayApDung, 'DD/MM/YYYY') },
          {
            label: 'Trạng thái',
            state: request.trangThai === undefined ? undefined : otState(request.trangThai),
          },
          { label: 'Số người', value: sumOf(request.departments, ({ soNguoi }) => soNguoi) },
          { label: 'Thành phần trực', value: request.thanhPhanTruc },
        ]
      }
      heading={request && <OTDepartmentTable rows={request.departments} />}
      decisions={overtimeDecisions}
    />
  );
}
