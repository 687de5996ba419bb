import { useState } from 'react';

import { CheckMonths } from '@/components/criteria/CheckMonths';
import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';

import { get_Main } from '../../requests';
import { QALeaderSlice } from '../../slice';
import { KIND } from '../choices';
import { monthsOf } from '../months';
import { NewCheckSheet } from '../NewCheckSheet';
import type { MonthRow } from '../types';

const openMonth = (month: MonthRow) => navigate('QALeader_List', { data: { idLoaiKiem: KIND, ...month } });

export default function QALeader() {
  const months = useFetch(get_Main(KIND));
  const [choosing, setChoosing] = useState(false);
  return (
    <CheckMonths
      slice={QALeaderSlice}
      title="QA Leader"
      dataSource={months}
      sectionsOf={monthsOf}
      onOpen={openMonth}
      onAdd={() => setChoosing(true)}
    >
      <NewCheckSheet visible={choosing} onClose={() => setChoosing(false)} />
    </CheckMonths>
  );
}
