import { main } from '@/config/endpoints';
import { shareReport } from '@/store/shareReport';
import { latest, type WatcherList } from '@/store/watchers';
import { globalWorker } from '@/store/workers';

import { exportExcelIQAReport } from './actions';

const IQA_REPORT_EXCEL = main('iqa/report.xls');

export const IQASagas: WatcherList = [
  latest(
    exportExcelIQAReport,
    globalWorker(function* ({ tuThang, denThang }) {
      yield* shareReport({
        url: `${IQA_REPORT_EXCEL}?tuThang=${tuThang}&denThang=${denThang}`,
        name: `${Date.now()}_iqa_sqp.xls`,
        title: `Báo cáo ĐGNB từ tháng ${tuThang} đến tháng ${denThang}`,
      });
    }),
  ),
];
