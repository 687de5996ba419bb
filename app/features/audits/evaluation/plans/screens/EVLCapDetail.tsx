/*
 * Binds the shared `FixSheet` to evaluations: the cap comes from the route, and the requests to
 * read, save and handle photos are passed in.
 */
import { FixSheet } from '@/features/audits/auditPlans/FixSheet';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';

import { canUpdateCapBranch, canUpdateCapCo } from '../../permissions';
import { deleteImage, loadCapDetail, updateCapEvaluation, uploadCapImages } from '../requests';

export default function EVLCapDetail() {
  // `photos={Infinity}` below sets no upper limit, and both rights are asked again at each render.
  const { cap } = useParams<'EVLCapDetail'>();
  return (
    <FixSheet
      kind="evaluation"
      title={Strings.screens.evaluation.capUpdate}
      cap={cap}
      rights={{ branch: canUpdateCapBranch(), company: canUpdateCapCo() }}
      read={loadCapDetail}
      save={updateCapEvaluation}
      deleteImage={deleteImage}
      photos={Infinity}
      upload={uploadCapImages}
    />
  );
}
