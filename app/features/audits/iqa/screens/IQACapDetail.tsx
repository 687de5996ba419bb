import { FixSheet } from '@/features/audits/auditPlans/FixSheet';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';

import { canUpdateCAPBranch, canUpdateCAPCo } from '../permissions';
import { deleteCapImage, getCapDetails, updateFixedCap } from '../requests';

export default function IQACapDetail() {
  const { cap } = useParams<'IQACapDetail'>();
  return (
    <FixSheet
      kind="internal quality"
      title={Strings.screens.iqa.capUpdate}
      cap={cap}
      rights={{ branch: canUpdateCAPBranch(), company: canUpdateCAPCo() }}
      read={getCapDetails}
      save={updateFixedCap}
      deleteImage={deleteCapImage}
    />
  );
}
