import { RecordRows } from '@/components/documents/RecordRows';
import { useReply } from '@/components/hooks/useReply';
import { InfoRow } from '@/components/rows/InfoRow';
import { MenuItem } from '@/components/rows/MenuItem';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { openLink } from '@/platform/links';
import { scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { fileUrl } from '@/utils/fileUrl';

import { loadOrderDetail } from '../actions';
import type { LumOrder } from '../types';

interface Attachments {
  title: string;
  icon: string;
  items: { name: string; address: string }[];
}

/** Opened by the phone, outside the app. */
const Attachments = ({ title, icon, items }: Attachments) =>
  items.length > 0 && (
    <>
      <InfoRow name={title} />
      {items.map(({ name, address }) => (
        <MenuItem
          key={address}
          label={name}
          iconName={icon}
          onPress={() => openLink(address)}
          paddingHorizontal={scaleSize(8)}
        />
      ))}
    </>
  );

function Order({ detail, files, links }: LumOrder) {
  return (
    <>
      <InfoRow name={detail.tenPhanMem} />
      <RecordRows
        rows={[
          { label: 'Đơn vị đặt', value: detail.tenDonVi },
          { label: 'Người đặt', value: detail.nguoiDatHang },
          { label: 'Ngày đặt', value: formatDate(detail.ngayDatHang, 'DD/MM/YYYY') },
          { label: 'Trạng thái', value: detail.trangThai },
          { label: 'Yêu cầu', value: detail.moTa },
        ]}
      />
      <Attachments
        title="Tệp đính kèm"
        icon="document-attach-outline"
        items={(files ?? []).map(({ tenFile, duongDan }) => ({ name: tenFile, address: fileUrl(duongDan) }))}
      />
      <Attachments
        title="Liên kết"
        icon="link-outline"
        items={(links ?? []).map(({ tieuDe, url }) => ({ name: tieuDe, address: url }))}
      />
    </>
  );
}

export default function LumOrderDetail() {
  const { id } = useParams<'LumOrderDetail'>();
  const { reply, ...order } = useReply<LumOrder>(answer => loadOrderDetail(id, answer));
  return (
    <FeatureScreen title={Strings.screens.hiTech.lum.orderTitle}>
      <ReplyScroll of={{ ...order, reply: reply?.detail && reply }}>
        {found => <Order {...found} />}
      </ReplyScroll>
    </FeatureScreen>
  );
}
