/*
 * Answers the actions for plans: sharing the Excel report, uploading photos, submitting, approving
 * or cancelling a result, and opening a document. `PlansSagas` ties each action to a worker. The
 * three steps on a result share `ofResult`, which finds or creates the result before it calls the
 * step.
 */
import { main } from '@/config/endpoints';
import { openFile } from '@/platform/files';
import { downloadFile } from '@/services/downloadFile';
import { fillUrl } from '@/services/fillUrl';
import { call } from '@/store/effects';
import { shareReport } from '@/store/shareReport';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, asideWorker, globalWorker } from '@/store/workers';
import { fileUrl } from '@/utils/fileUrl';

import { EvaluationSlice } from '../slice';
import * as actions from './actions';
import { askDetail, sendApproval, sendCancel, sendImages, sendSubmit, storeScores } from './requests';

const EVALUATION_EXCEL = main('evaluation/groups/{groupID}/report.xls');

interface OfPlan {
  idKeHoach: number;
  onSuccess?: () => void;
}

/** A plan that was never scored has no result yet: it gets one. */
const ofResult = (step: typeof sendSubmit) =>
  globalWorker<OfPlan>(function* ({ idKeHoach, onSuccess }) {
    // The caller knows just the plan, while the step needs the ID of its result, so the detail is
    // read first.
    const { data } = yield* call(askDetail, idKeHoach);
    // Storing an empty list of scores, with no result ID, creates the result and returns its ID. A
    // plan that already has one skips this call, so its scores aren't touched.
    const idThucTe =
      data.detail.idThucTe ?? (yield* call(storeScores, idKeHoach, undefined, [])).data.idThucTe;
    yield* call(step, idThucTe);
    // Reached only if the step didn't throw, so `onSuccess` isn't called for a failed one.
    answer(onSuccess);
  });
/**
 * Key for the three steps: two plans have different keys, two requests for one plan share theirs.
 */
const perPlan = ({ idKeHoach }: OfPlan) => idKeHoach;

export const PlansSagas: WatcherList = [
  latest(
    actions.exportReportToExcel,
    globalWorker(function* ({ groupID, tuThang, denThang }) {
      yield* shareReport({
        url: `${fillUrl(EVALUATION_EXCEL, { groupID })}?tuThang=${tuThang}&denThang=${denThang}`,
        name: `${Date.now()}_evaluation_report.xls`,
        title: `Báo cáo đánh giá từ tháng ${tuThang} đến tháng ${denThang}`,
      });
    }),
  ),
  // Whoever scores goes on meanwhile, with other photos too.
  send(
    actions.uploadCapImages,
    asideWorker(EvaluationSlice, function* ({ idThucTe, tieuChi_ID, images, onSuccess }) {
      const { data } = yield* call(sendImages, idThucTe, tieuChi_ID, images);
      // The criterion is added to each image, so the receiver can tell which one it belongs to.
      // Uploads are keyed by their first image, so `images` must not be empty.
      answer(
        onSuccess,
        data.map(image => ({ ...image, tieuChi_ID })),
      );
    }),
    ({ images }) => images[0].id,
  ),
  send(actions.submitRealityOfPlan, ofResult(sendSubmit), perPlan),
  send(actions.approvalRealityOfPlan, ofResult(sendApproval), perPlan),
  send(actions.cancelRealityOfPlan, ofResult(sendCancel), perPlan),
  latest(
    actions.openDocument,
    globalWorker(function* ({ fileUrl: path, tenFile }) {
      // The inner call runs first: the file is downloaded, and what that returns is opened.
      yield* call(openFile, yield* call(downloadFile, fileUrl(path), tenFile));
    }),
  ),
];
