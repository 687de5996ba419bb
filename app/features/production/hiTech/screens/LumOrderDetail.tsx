import { RecordRows } from '@/components/documents/RecordRows';
import { useFetch } from '@/components/hooks/useFetch';
import { InfoRow } from '@/components/rows/InfoRow';
import { MenuItem } from '@/components/rows/MenuItem';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { openLink } from '@/platform/links';
import { scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { fileUrl } from '@/utils/fileUrl';

import { loadOrderDetail } from '../requests';
import type { lumOrder } from '../types';

/** Attached files, which open outside the app. */
const Attachments = ({ files }: Pick<typeof lumOrder, 'files'>) =>
  files.length > 0 && (
    <>
      <InfoRow name="Tệp đính kèm" />
      {files.map(({ tenFile, duongDan }) => (
        <MenuItem
          key={duongDan}
          label={tenFile || duongDan}
          iconName="document-attach-outline"
          onPress={() => openLink(fileUrl(duongDan))}
          paddingHorizontal={scaleSize(8)}
        />
      ))}
    </>
  );

export default function LumOrderDetail() {
  const { id, tenPhanMem, tenDonVi, ngayDatHang } = useParams<'LumOrderDetail'>();
  return (
    <FeatureScreen title={Strings.screens.hiTech.lum.orderTitle}>
      <FetchedScroll dataSource={useFetch(loadOrderDetail(id))}>
        {({ detail: { moTa }, files }) => (
          <>
            <InfoRow name={tenPhanMem} />
            <RecordRows
              rows={[
                { label: 'Đơn vị đặt', value: tenDonVi },
                { label: 'Ngày đặt', value: formatDate(ngayDatHang, 'DD/MM/YYYY') },
                moTa !== undefined && { label: 'Yêu cầu', value: moTa },
              ]}
            />
            <Attachments files={files.filter(({ duongDan }) => duongDan)} />
          </>
        )}
      </FetchedScroll>
    </FeatureScreen>
  );
}
