import { Endpoints } from '@/config/endpoints';
import { shareReport } from '@/store/shareReport';
import { latest, type WatcherList } from '@/store/watchers';
import { globalWorker } from '@/store/workers';

import { exportExcelIQAReport } from './actions';

export const IQASagas: WatcherList = [
  latest(
    exportExcelIQAReport,
    globalWorker(function* ({ tuThang, denThang }) {
      yield* shareReport({
        // The months aren't URL-encoded, as the back end expects them as they are.
        url: `${Endpoints.IQA_REPORT_EXCEL}?tuThang=${tuThang}&denThang=${denThang}`,
        name: `${Date.now()}_iqa_sqp.xls`,
        title: `Báo cáo ĐGNB từ tháng ${tuThang} đến tháng ${denThang}`,
      });
    }),
  ),
];
