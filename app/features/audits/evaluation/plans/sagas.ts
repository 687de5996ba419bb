import { Endpoints } from '@/config/endpoints';
import { openFile } from '@/platform/files';
import { downloadFile } from '@/services/downloadFile';
import { fillUrl } from '@/services/fillUrl';
import { call } from '@/store/effects';
import { shareReport } from '@/store/shareReport';
import { latest, steps, type WatcherList } from '@/store/watchers';
import { answer, globalWorker } from '@/store/workers';
import { fileUrl } from '@/utils/fileUrl';

import * as actions from './actions';
import { askDetail, sendApproval, sendCancel, sendSubmit, storeScores } from './requests';

interface OfPlan {
  idKeHoach: number;
  onSuccess?: () => void;
}

/** A plan that was never scored has no result yet: it gets one. */
const ofResult = (step: typeof sendSubmit) =>
  globalWorker<OfPlan>(function* ({ idKeHoach, onSuccess }) {
    const { data } = yield* call(askDetail, idKeHoach);
    const idThucTe =
      data.detail.idThucTe ?? (yield* call(storeScores, idKeHoach, undefined, [])).data.idThucTe;
    yield* call(step, idThucTe);
    answer(onSuccess);
  });
const perPlan = ({ idKeHoach }: OfPlan) => idKeHoach;

export const PlansSagas: WatcherList = [
  latest(
    actions.exportReportToExcel,
    globalWorker(function* ({ groupID, tuThang, denThang }) {
      yield* shareReport({
        url: `${fillUrl(Endpoints.EVALUATION_EXCEL, { groupID })}?tuThang=${tuThang}&denThang=${denThang}`,
        name: `${Date.now()}_evaluation_report.xls`,
        title: `Báo cáo đánh giá từ tháng ${tuThang} đến tháng ${denThang}`,
      });
    }),
  ),
  steps(actions.submitRealityOfPlan, ofResult(sendSubmit), perPlan),
  steps(actions.approvalRealityOfPlan, ofResult(sendApproval), perPlan),
  steps(actions.cancelRealityOfPlan, ofResult(sendCancel), perPlan),
  latest(
    actions.openDocument,
    globalWorker(function* ({ fileUrl: path, tenFile }) {
      yield* call(openFile, yield* call(downloadFile, fileUrl(path), tenFile));
    }),
  ),
];
