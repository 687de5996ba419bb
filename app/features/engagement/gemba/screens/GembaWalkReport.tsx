import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useSearch } from '@/components/hooks/useSearch';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { useParams } from '@/navigation/useParams';
import { useUser } from '@/store/hooks';

import { kindOf } from '../permissions';
import { GembaBranchReport } from '../reports/GembaBranchReport';
import { GembaNotEnteredReport } from '../reports/GembaNotEnteredReport';
import { GembaUserEntryReport } from '../reports/GembaUserEntryReport';
import { GembaUserHandlingReport } from '../reports/GembaUserHandlingReport';
import { usePeriod } from '../reports/usePeriod';
import { GembaKindOptions } from '../rules';
import { texts } from '../texts';

const reports = [
  { id: 0, name: 'Người tạo', View: GembaUserEntryReport, hasNames: true },
  { id: 1, name: 'Chi nhánh', View: GembaBranchReport },
  { id: 2, name: 'Người xử lý', View: GembaUserHandlingReport, hasNames: true },
  { id: 3, name: 'Chưa nhập', View: GembaNotEnteredReport, ofAllKinds: true },
];

/** How the walks of a week or year went. */
export default function GembaWalkReport() {
  const navigation = useNavigation();
  const { loaiGemba } = useParams<'GembaWalkReport'>() ?? {};
  const user = useUser();
  const [kind, setKind] = useState(() => kindOf(loaiGemba, user));
  const [chosen, setChosen] = useState(0);
  const [period, fields] = usePeriod();
  const { search, props } = useSearch('type');
  const { View, hasNames = false, ofAllKinds } = reports[chosen];
  const choose = (id: number) => {
    if (!reports[id].hasNames) props.onCancel();
    setChosen(id);
  };
  return (
    <FeatureScreen
      title={texts.report}
      header={
        <SearchHeader
          // Remounts the header: an open search field would otherwise stay above a report that can't be
          // searched.
          key={String(hasNames)}
          {...props}
          needSearch={hasNames}
          title={texts.report}
          goBack={navigation.goBack}
          placeHolder={texts.searchUser}
        />
      }
    >
      <ChoiceChips
        label={texts.report}
        entries={reports}
        isChosen={id => id === chosen}
        onPress={choose}
        inLine
      />
      {loaiGemba !== 1 && !ofAllKinds && (
        <SegmentedHeader listItem={GembaKindOptions} value={kind} onSelectedItem={setKind} />
      )}
      {fields}
      <View {...period} kind={kind} search={search} />
    </FeatureScreen>
  );
}
