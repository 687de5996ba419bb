import { useState } from 'react';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { Signatures } from '@/components/documents/Signatures';
import { useReply } from '@/components/hooks/useReply';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { formatDate } from '@/utils/dates';

import { mayEdit, overtimeDecisions } from '../decisions';
import { OTDepartmentTable } from '../OTDepartmentTable';
import { OTDetailForm } from '../OTDetailForm';
import { getOTDetail } from '../requests';
import { OTDetailSlice } from '../slice';
import { otState, WAITING } from '../states';

/** A request is a form while its author writes it, and a document to read and sign from then on. */
export default function OTDetail() {
  const { idThemGio } = useParams<'OTDetail'>();
  // The first save gives a new form its id, and it stays the form it is.
  const [isNew] = useState(idThemGio === undefined);
  const detail = useReply(isNew ? undefined : getOTDetail(idThemGio!));
  const { reply: request } = detail;
  const [edits, setEdits] = useState(false);
  const maNS = useAppSelector(state => state.AuthReducer.user?.maNS);
  if (isNew) return <OTDetailForm />;

  const canEdit = request !== undefined && mayEdit(request, maNS);
  if (canEdit && (edits || request.trangThai! < WAITING)) return <OTDetailForm request={request} />;

  return (
    <DocumentScreen
      slice={OTDetailSlice}
      title={Strings.screens.Approval.overtimeDetail}
      right={
        canEdit ? (
          <ButtonAction iconName="create-outline" label="Sửa" onPress={() => setEdits(true)} />
        ) : undefined
      }
      of={detail}
      rows={
        request && [
          { label: 'Đơn vị', value: request.tenDonVi },
          { label: 'Ngày áp dụng', value: formatDate(request.ngayApDung, 'DD/MM/YYYY') },
          {
            label: 'Trạng thái',
            state: request.trangThai === undefined ? undefined : otState(request.trangThai),
          },
          { label: 'Số người', value: request.departments.reduce((sum, { soNguoi }) => sum + soNguoi, 0) },
          {
            label: 'Số ngày thêm giờ',
            value: request.soNgayThemGio === undefined ? undefined : `${request.soNgayThemGio}/26`,
          },
          { label: 'Thành phần trực', value: request.thanhPhanTruc },
          { label: 'Người lập', value: request.tenNguoiLap },
        ]
      }
      heading={request && <OTDepartmentTable rows={request.departments} />}
      footer={request && <Signatures items={request.listPheDuyet} />}
      decisions={overtimeDecisions}
    />
  );
}
