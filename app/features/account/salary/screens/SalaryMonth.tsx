import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';

import { getSalaryMonth } from '../requests';
import { SalarySlipView } from '../SalarySlipView';
import { SalaryMonthSlice } from '../slice';

export default function SalaryMonth() {
  const { thang, nam } = useParams<'SalaryMonth'>().data;
  const slip = useReply(getSalaryMonth(thang, nam));
  return (
    <FeatureScreen slice={SalaryMonthSlice} title={`${Strings.screens.salary.details} ${thang}/${nam}`}>
      <ReplyScroll of={{ ...slip, reply: slip.reply?.object }}>
        {reply => <SalarySlipView {...reply} />}
      </ReplyScroll>
    </FeatureScreen>
  );
}
