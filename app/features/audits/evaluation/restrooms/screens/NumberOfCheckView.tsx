/*
 * Lists the checks of a location on a given day, both taken from the route. Each row shows its
 * number, title and state, with a green icon once approved and a red one otherwise. Pressing a row
 * picks the screen from `ways` by `da_KT`.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { Icon } from '@/components/icons/Icon';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { MenuItem } from '@/components/rows/MenuItem';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppMetrics } from '@/theme';
import { phrase } from '@/utils/phrase';

import { vs_getDS_Number_KiemTra } from '../requests';
import { texts } from '../texts';
import type { WCKiemTraItem } from '../types';

/**
 * Indexed by `da_KT`: 0 opens the sheet to fill in, 1 the results, which also get `duyet`. For
 * another value there is no entry, and the optional call in `renderCheck` does nothing.
 */
const ways = [
  ({ id_KiemTra }: WCKiemTraItem) => navigate('EvaluationDetailWC', { id_KiemTra }),
  ({ id_KiemTra, duyet }: WCKiemTraItem) => navigate('EvaluationDetailResultWC', { id_KiemTra, duyet }),
];

/**
 * Approval is mentioned only for a check that was done.
 */
const stateOf = ({ da_KT, duyet }: WCKiemTraItem) =>
  da_KT === 1 ? `Đã kiểm tra\n${duyet === 1 ? 'Đã duyệt' : 'Chưa duyệt'}` : 'Chưa kiểm tra';

const renderCheck = ({ item }: { item: WCKiemTraItem }) => (
  <MenuItem
    label={phrase`Lần ${item.lan_KiemTra} - ${item.tenKT} - ${stateOf(item)}`}
    iconComp={
      item.duyet === 1 ? (
        <Icon name="checkmark-circle" size={24} color="green" />
      ) : (
        <Icon name="close-circle" size={24} color="red" />
      )
    }
    iconRight={false}
    paddingHorizontal={AppMetrics.padding}
    onPress={() => ways[item.da_KT]?.(item)}
  />
);

/** The checks of one location on one day: those to do open as a sheet, the others with their results. */
export default function NumberOfCheckView() {
  const { viTri_ID, ngayKiemTra } = useParams<'NumberOfCheckView'>();
  // The route carries the day as DD-MM-YYYY, but the request gets it as DD/MM/YYYY.
  const checks = useFetch(vs_getDS_Number_KiemTra(ngayKiemTra.replaceAll('-', '/'), viTri_ID));
  return (
    <FeatureScreen title={texts.ofDay} about={phrase`${checks.data?.[0]?.viTri_ThongTin} ${ngayKiemTra}`}>
      <AppFlatList
        data={checks.data}
        renderItem={renderCheck}
        keyExtractor={({ id_KiemTra }) => String(id_KiemTra)}
        dataSource={checks}
      />
    </FeatureScreen>
  );
}
