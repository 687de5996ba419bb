import { RecordRows } from '@/components/documents/RecordRows';
import { useReply } from '@/components/hooks/useReply';
import { InfoRow } from '@/components/rows/InfoRow';
import { MenuItem } from '@/components/rows/MenuItem';
import { stateNamed } from '@/components/rows/stateNamed';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { openLink } from '@/platform/links';
import { scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { fileUrl } from '@/utils/fileUrl';

import { loadOrderDetail } from '../requests';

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
      {items.map(({ name, address }, place) => (
        <MenuItem
          key={place}
          label={name}
          iconName={icon}
          onPress={() => openLink(address)}
          paddingHorizontal={scaleSize(8)}
        />
      ))}
    </>
  );

export default function LumOrderDetail() {
  const { id } = useParams<'LumOrderDetail'>();
  const { reply, ...order } = useReply(loadOrderDetail(id));
  const { detail, files = [], links = [] } = reply ?? {};
  return (
    <FeatureScreen title={Strings.screens.hiTech.lum.orderTitle}>
      <ReplyScroll of={{ ...order, reply: detail }}>
        {found => (
          <>
            <InfoRow name={found.tenPhanMem} />
            <RecordRows
              rows={[
                { label: 'Đơn vị đặt', value: found.tenDonVi },
                { label: 'Người đặt', value: found.nguoiDatHang },
                { label: 'Ngày đặt', value: formatDate(found.ngayDatHang, 'DD/MM/YYYY') },
                { label: 'Trạng thái', state: stateNamed(found.trangThai) },
                { label: 'Yêu cầu', value: found.moTa },
              ]}
            />
            <Attachments
              title="Tệp đính kèm"
              icon="document-attach-outline"
              items={files.map(({ tenFile, duongDan }) => ({
                name: tenFile,
                address: duongDan && fileUrl(duongDan),
              }))}
            />
            <Attachments
              title="Liên kết"
              icon="link-outline"
              items={links.map(({ tieuDe, url }) => ({ name: tieuDe, address: url }))}
            />
          </>
        )}
      </ReplyScroll>
    </FeatureScreen>
  );
}
