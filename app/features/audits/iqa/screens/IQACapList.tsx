import { FixList } from '@/features/audits/auditPlans/FixList';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';

import { getListCaps } from '../requests';

export default function IQACapList() {
  return (
    <FixList
      title={Strings.screens.iqa.capTitle}
      read={getListCaps}
      auditor={({ tenKhachHang }) => ['KH đánh giá', tenKhachHang]}
      open={({ idThucTe, tenDonVi }) => navigate('IQACapDetail', { cap: { idThucTe, tenDonVi } })}
    />
  );
}
