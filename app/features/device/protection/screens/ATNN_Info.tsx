import { ScrollView } from 'react-native';

import { RecordRows } from '@/components/documents/RecordRows';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';

import { sheetOf } from '../regulated';

/** Registration data of equipment that has to be inspected by law. */
export default function ATNN_Info() {
  const { thietBi } = useParams<'ATNN_Info'>();
  return (
    <FeatureScreen title={Strings.screens.labor_protection.laborProtectionDetail} about={thietBi.TenTaiSan}>
      <ScrollView>
        <RecordRows rows={sheetOf(thietBi)} />
      </ScrollView>
    </FeatureScreen>
  );
}
