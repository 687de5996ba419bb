import { ScoreSheet } from '@/features/audits/auditPlans/ScoreSheet';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';

import { deleteDanhGiaImage, getIQADetails, submitSaveDetail } from '../requests';

export default function IQADetail() {
  const { mode, ...plan } = useParams<'IQADetail'>();
  return (
    <ScoreSheet
      kind="internal quality"
      title={Strings.screens.iqa.detail}
      {...plan}
      editable={mode === 'update'}
      read={getIQADetails}
      save={({ idThucTe }, changed, done) => submitSaveDetail(plan.idKeHoach, idThucTe, changed, done)}
      deleteImage={deleteDanhGiaImage}
    />
  );
}
