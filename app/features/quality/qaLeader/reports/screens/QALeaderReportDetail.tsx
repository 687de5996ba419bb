import { useReply } from '@/components/hooks/useReply';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { formatDate } from '@/utils/dates';

import { onGetReportPhongBan } from '../../requests';
import { QALeaderSlice } from '../../slice';
import { hourColumns } from '../columns';
import { ReportTable } from '../ReportTable';

/** A sewing team's day, hour by hour; each leads to its checks. */
export default function QALeaderReportDetail() {
  const { data, tenPhongBan } = useParams<'QALeaderReportDetail'>();
  const hours = useReply(onGetReportPhongBan(data));
  return (
    <FeatureScreen slice={QALeaderSlice} title="Chi tiết báo cáo">
      <ReplyScroll of={hours}>
        {({ results }) => (
          <ReportTable
            heading={<InfoRow name={tenPhongBan} description={formatDate(data.date, 'DD/MM/YYYY')} />}
            columns={hourColumns}
            rows={results}
            of={hours}
            onRowPress={({ idMocGio }) =>
              navigate('QALeader_List', { data: { from: 'report', idLoaiKiem: 2, idMocGio, ...data } })
            }
          />
        )}
      </ReplyScroll>
    </FeatureScreen>
  );
}
