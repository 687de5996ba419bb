/*
 * Shows the salary slip of one month. The month and year come from the route, an effect dispatches
 * the request, and the callback keeps the slip in the state of the component, not in the store.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { emptySign } from '@/components/lists/parts';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dispatch } from '@/store/hooks';
import { scaleSize } from '@/theme';

import { getSalaryMonth } from '../actions';
import { SalarySlipView } from '../SalarySlipView';
import { SalaryMonthSlice } from '../slice';
import type { SalarySlip } from '../types';

export default function SalaryMonth() {
  const { thang, nam } = useParams<'SalaryMonth'>().data;
  // Undefined means no answer yet and shows an empty text; null means that the month has no slip
  // and shows the message for an empty list.
  const [slip, setSlip] = useState<SalarySlip | null>();
  // Asks again if the month or year changes; the former slip stays visible until the new reply
  // arrives.
  useEffect(() => {
    dispatch(getSalaryMonth(thang, nam, ({ object }) => setSlip(object)));
  }, [thang, nam]);
  return (
    <FeatureScreen slice={SalaryMonthSlice} title={`${Strings.screens.salary.details} ${thang}/${nam}`}>
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        {slip ? <SalarySlipView {...slip} /> : emptySign(slip === null ? Strings.common.emptyList : '')}
      </ScrollView>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingBottom: scaleSize(20) } });
