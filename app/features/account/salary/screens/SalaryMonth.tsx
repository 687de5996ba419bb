import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';

import { getSalaryMonth } from '../requests';
import { SalarySlipView } from '../SalarySlipView';
import { SalaryMonthSlice } from '../slice';

export default function SalaryMonth() {
  const { data } = useParams<'SalaryMonth'>();
  const { thang, nam } = data;
  const slip = useReply(getSalaryMonth(thang, nam));
  return (
    <FeatureScreen slice={SalaryMonthSlice} title={`${Strings.screens.salary.details} ${thang}/${nam}`}>
      <ReplyScroll of={{ ...slip, reply: slip.reply?.object }}>
        {parts => <SalarySlipView {...parts} {...data} />}
      </ReplyScroll>
    </FeatureScreen>
  );
}
