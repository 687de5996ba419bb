/*
 * Shows a stored report or one built from the user's choices. At first the route decides: with an
 * id the stored report is read; without one the filter sheet opens at once over an empty state. As
 * soon as a choice is applied, `built` takes precedence over the stored report for the request,
 * the title and the contents.
 */
import { useState } from 'react';

import { FilterIconButton } from '@/components/buttons/headerButtons';
import { useFetch } from '@/components/hooks/useFetch';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';

import { BuiltReport } from '../BuiltReport';
import { ReportFilter } from '../ReportFilter';
import { chosenText, filterOf, type ReportChoice, thisMonth, thisYear, titleOf } from '../reports';
import { getReportDetail_by_IdBaoCao_Lab, getReportDetail_Online } from '../requests';

/** A stored report, or one that is built as the user wants it. */
export default function LabTestReportDetail() {
  const { id_baoCao: idBaoCao, id_dm_loaiBaoCao } = useParams<'LabTestReportDetail'>();
  const [built, setBuilt] = useState<ReportChoice>();
  const [choosing, setChoosing] = useState(!idBaoCao);
  // What the sheet offers before anything has been applied. The route knows only the kind's id, so
  // its name stays empty.
  const [start] = useState((): ReportChoice => ({
    kind: id_dm_loaiBaoCao ? { ID: id_dm_loaiBaoCao, TenDanhMuc: '' } : undefined,
    month: thisMonth(),
    year: thisYear(),
  }));
  const stored = idBaoCao ? getReportDetail_by_IdBaoCao_Lab({ idBaoCao, id_dm_loaiBaoCao }) : undefined;
  // Without a choice and without a stored id this passes `undefined`, as there is nothing to read
  // yet.
  const report = useFetch(built ? getReportDetail_Online(filterOf(built)) : stored);
  // A choice without a kind falls back on the kind from the route.
  const kind = built?.kind?.ID ?? id_dm_loaiBaoCao;
  return (
    <FeatureScreen
      title={titleOf(kind)}
      right={<FilterIconButton label="Lập báo cáo" onPress={() => setChoosing(true)} />}
    >
      {built && <InfoRow name={chosenText(built)} />}
      {built || stored ? (
        <BuiltReport kind={kind} report={report} />
      ) : (
        <EmptyState
          text="Chưa chọn báo cáo"
          nextStep={{ label: 'Lập báo cáo', onPress: () => setChoosing(true) }}
        />
      )}
      <ReportFilter
        visible={choosing}
        onClose={() => setChoosing(false)}
        value={built ?? start}
        onApply={setBuilt}
      />
    </FeatureScreen>
  );
}
