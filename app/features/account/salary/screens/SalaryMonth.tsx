import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';

import { getSalaryMonth } from '../actions';
import { SalarySlipView } from '../SalarySlipView';
import { SalaryMonthSlice } from '../slice';
import type { SalarySlip } from '../types';

export default function SalaryMonth() {
  const { thang, nam } = useParams<'SalaryMonth'>().data;
  const slip = useReply<SalarySlip | null>(answer =>
    getSalaryMonth(thang, nam, ({ object }) => answer(object)),
  );
  return (
    <FeatureScreen slice={SalaryMonthSlice} title={`${Strings.screens.salary.details} ${thang}/${nam}`}>
      <ReplyScroll of={slip}>{reply => <SalarySlipView {...reply} />}</ReplyScroll>
    </FeatureScreen>
  );
}
