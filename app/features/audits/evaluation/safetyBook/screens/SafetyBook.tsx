import { useEffect } from 'react';

import { MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { SafetyBookSlice } from '../slice';
import { useRights } from '../useRights';

export default function SafetyBook() {
  const { data } = useParams<'SafetyBook'>() ?? {};
  useRights({ anew: true });
  useEffect(() => {
    if (data?.from?.includes('notification'))
      navigate('SafetyBookCheck', { ...data, id_KiemTra: Number(data.id_KiemTra) || 0 });
  }, [data]);
  return (
    <MenuScreen
      slice={SafetyBookSlice}
      title={Strings.screens.safetyBook.title}
      iconRight={false}
      rows={[
        { label: 'Kiểm tra', iconSet: 'fa5', iconName: 'tasks', screen: 'SafetyBookList' },
        { label: 'Báo cáo', iconSet: 'fa5', iconName: 'chart-pie', screen: 'SafetyBookReport' },
      ]}
    />
  );
}
