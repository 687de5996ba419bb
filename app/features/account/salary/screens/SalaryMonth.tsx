/*
 * Shows the pay slip of the one month named by the route's params. They choose what is fetched,
 * and the slip inside the reply is drawn once `FetchedScroll` hands it over.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';

import { getSalaryMonth } from '../requests';
import { SalarySlipView } from '../SalarySlipView';
import { SalaryMonthSlice } from '../slice';

export default function SalaryMonth() {
  const { data } = useParams<'SalaryMonth'>();
  // Both also reach `SalarySlipView` through `{...data}`, spread last, so the route's month and
  // year win over the reply's.
  const { thang, nam } = data;
  const slip = useFetch(getSalaryMonth(thang, nam));
  return (
    <FeatureScreen slice={SalaryMonthSlice} title={`${Strings.screens.salary.details} ${thang}/${nam}`}>
      <FetchedScroll dataSource={{ ...slip, data: slip.data?.object }}>
        {parts => <SalarySlipView {...parts} {...data} />}
      </FetchedScroll>
    </FeatureScreen>
  );
}
