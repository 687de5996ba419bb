/*
 * Fetches the hours of one team on one day and shows them under the team's name. The route params
 * serve twice: as the query for the hours, and as part of what the list of checks is opened with.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { formatDate } from '@/utils/dates';

import { onGetReportPhongBan } from '../../requests';
import { QALeaderSlice } from '../../slice';
import { hourColumns } from '../columns';
import { ReportTable } from '../ReportTable';

/** A sewing team's day, hour by hour; each leads to its checks. */
export default function QALeaderReportDetail() {
  // The name travels beside `data`, which is handed to the request as it is.
  const { data, tenPhongBan } = useParams<'QALeaderReportDetail'>();
  // A pressed row adds its hour to `data` for the list of checks. There `data` is spread last, so
  // a field of the same name in it would win over `from`, `idLoaiKiem` or `idMocGio`.
  const hours = useFetch(onGetReportPhongBan(data));
  return (
    <FeatureScreen slice={QALeaderSlice} title="Chi tiết báo cáo">
      <FetchedScroll dataSource={hours}>
        {({ results }) => (
          <ReportTable
            heading={<InfoRow name={tenPhongBan} description={formatDate(data.date, 'DD/MM/YYYY')} />}
            columns={hourColumns}
            rows={results}
            dataSource={hours}
            onRowPress={({ idMocGio }) =>
              navigate('QALeader_List', { data: { from: 'report', idLoaiKiem: 2, idMocGio, ...data } })
            }
          />
        )}
      </FetchedScroll>
    </FeatureScreen>
  );
}
