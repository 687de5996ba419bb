import { ScoreSheet } from '@/features/audits/auditPlans/ScoreSheet';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';

import { deleteDanhGiaImage, getIQADetails, submitSaveDetail } from '../requests';

export default function IQADetail() {
  const { idKeHoach, mode } = useParams<'IQADetail'>();
  return (
    <ScoreSheet
      kind="internal quality"
      title={Strings.screens.iqa.detail}
      idKeHoach={idKeHoach}
      editable={mode === 'update'}
      read={getIQADetails}
      save={({ idThucTe }, changed, done) => submitSaveDetail(idKeHoach, idThucTe, changed, done)}
      deleteImage={deleteDanhGiaImage}
    />
  );
}
