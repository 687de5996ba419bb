import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { AddButton } from '@/components/buttons/headerButtons';
import { useDay } from '@/components/hooks/useDay';
import { useKeptSearch } from '@/components/hooks/useSearch';
import { SearchSign } from '@/components/lists/SearchSign';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useUser } from '@/store/hooks';

import { kindOf, mayCreate } from '../permissions';
import { GembaKindOptions } from '../rules';
import { texts } from '../texts';
import { GembaWeekList } from '../WeekList';
import { weekOf } from '../weeks';

/** The findings of a kind, week by week. */
export default function GembaWalkList() {
  const navigation = useNavigation();
  const { loaiGemba } = useParams<'GembaWalkList'>() ?? {};
  const user = useUser();
  const [kind, setKind] = useState(() => kindOf(loaiGemba, user));
  const { search, props } = useKeptSearch();
  const [today] = useDay();
  return (
    <FeatureScreen
      title={texts.listTitle}
      header={
        <SearchHeader
          {...props}
          title={loaiGemba === 1 ? texts.managerTitle : texts.listTitle}
          goBack={navigation.goBack}
          placeHolder="Tên nhân viên, chi nhánh, nội dung..."
          navRight={
            mayCreate(kind, user) && (
              <AddButton onPress={() => navigate('GembaWalkDetail', { id: null, loaiGemba: kind })} />
            )
          }
        />
      }
    >
      {loaiGemba !== 1 && (
        <SegmentedHeader listItem={GembaKindOptions} value={kind} onSelectedItem={setKind} />
      )}
      <SearchSign search={search} onEnd={() => props.onSearch('')} />
      <GembaWeekList
        // Remounts the list when a new week begins, so that it starts with that week.
        key={`${kind} ${weekOf(today).week}`}
        kind={kind}
        search={search}
      />
    </FeatureScreen>
  );
}
