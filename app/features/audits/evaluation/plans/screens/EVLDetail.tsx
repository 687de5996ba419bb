/*
 * Shows the criteria of one plan in the shared `ScoreSheet`, to be read or scored depending on the
 * route's `mode`. Saving goes through `onEvaluateDetail`, with the plan's id from the route and
 * `idThucTe` from the sheet.
 */
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { ScoreSheet } from '@/features/audits/auditPlans/ScoreSheet';
import type { ScoredCriterion } from '@/features/audits/auditPlans/types';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';

import { deleteImage, getDetail, onEvaluateDetail, uploadCapImages } from '../requests';

/** Upper case, as the same requirement is spelt in different ways. */
const sectionOf = ({ tenYeuCau }: ScoredCriterion) => tenYeuCau.toUpperCase();

export default function EVLDetail() {
  // `mode` is taken out, so that only the plan's own fields are spread into the sheet.
  const { mode, ...plan } = useParams<'EVLDetail'>();
  const leave = useCloseScreen();
  return (
    <ScoreSheet
      kind="evaluation"
      title={Strings.screens.evaluation.detailLabel}
      {...plan}
      editable={mode === 'update'}
      read={getDetail}
      save={({ idThucTe }, changed, done) =>
        onEvaluateDetail(plan.idKeHoach, idThucTe, changed, () => {
          // The sheet is told first, then the screen may close. It closes only if there was no
          // `idThucTe` yet; later saves leave it open.
          done();
          if (!idThucTe) leave();
        })
      }
      deleteImage={deleteImage}
      photos={Infinity}
      upload={uploadCapImages}
      typesPoints
      filters
      sectionOf={sectionOf}
    />
  );
}
