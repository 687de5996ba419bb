/*
 * Lists the export bills of a day and opens the one that is pressed. `OfDay` gets the request and
 * passes its result to the child function, which uses it both for the list's data and as the
 * list's data source. Only the bill's ID travels to the next screen, which loads the rest itself.
 */
import { StyleSheet } from 'react-native';

import { AppFlatList } from '@/components/lists/AppFlatList';
import { Divider } from '@/components/rows/Divider';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { OfDay } from '../OfDay';
import { listExport } from '../requests';
import { CottonDiagramSlice } from '../slice';
import type { ListedExport } from '../types';

/**
 * `soPhieuXuatTP` has to be a text, as `toUpperCase` would throw on null. The tone is the same for
 * every state; just the name tells them apart.
 */
const renderBill = ({ item }: { item: ListedExport }) => (
  <InfoListItem
    title={item.soPhieuXuatTP.toUpperCase()}
    description={phrase`${item.tenKhachHang}\n${item.tenLoaiVatTu}`}
    state={{ name: item.ten_TrangThai, tone: 'draft' }}
    onPress={() =>
      navigate('CottonExportDetailContainer', { id_XuatKho_ThanhPham: item.id_XuatKho_ThanhPham })
    }
    style={styles.row}
  />
);

/**
 * The list wants keys as strings, and the ID still names the same bill when the order changes.
 */
const keyOf = ({ id_XuatKho_ThanhPham }: ListedExport) => String(id_XuatKho_ThanhPham);

/** The export bills of a day. */
export default function CottonExportContainer() {
  return (
    <FeatureScreen slice={CottonDiagramSlice} title={Strings.screens.cotton.cottonExport}>
      <OfDay ask={listExport}>
        {bills => (
          <AppFlatList
            data={bills.data}
            renderItem={renderBill}
            keyExtractor={keyOf}
            renderItemSeparator={Divider}
            dataSource={bills}
          />
        )}
      </OfDay>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: scaleSize(12) } });
