/*
 * Shows a team's day as a table with a row per hour. The route data serves twice: it is the query
 * for the table, and it goes on to the list of checks when an hour is pressed, narrowed by that
 * hour's `idMocGio`.
 */
import { emptyTextOf, useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { QALeaderSlice } from '../../slice';
import { hourColumns } from '../columns';
import { ReportTable } from '../ReportTable';
import { onGetReportPhongBan } from '../requests';

/** A sewing team's day, hour by hour; each leads to its checks. */
export default function QALeaderReportDetail() {
  const { data } = useParams<'QALeaderReportDetail'>();
  // The same reply object feeds the scroll and the table's empty text, so both speak of the same
  // request.
  const hours = useReply(onGetReportPhongBan(data));
  return (
    <FeatureScreen slice={QALeaderSlice} title="Chi tiết báo cáo">
      <ReplyScroll of={hours}>
        {({ results }) => (
          <ReportTable
            columns={hourColumns}
            rows={results}
            emptyText={emptyTextOf(hours)}
            onRowPress={({ idMocGio }) =>
              navigate('QALeader_List', { data: { from: 'report', idLoaiKiem: 2, idMocGio, ...data } })
            }
          />
        )}
      </ReplyScroll>
    </FeatureScreen>
  );
}
