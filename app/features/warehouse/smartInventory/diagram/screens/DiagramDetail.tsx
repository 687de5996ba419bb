import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useSearch } from '@/components/hooks/useSearch';
import { HeaderMenu } from '@/components/layers/HeaderMenu';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { useSelectMode } from '@/components/lists/useSelectMode';
import { FillBar } from '@/components/locations/FillBar';
import { TickBox } from '@/components/rows/CheckRow';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatNumber, sumOf } from '@/utils/numbers';
import { sectionsBy } from '@/utils/sectionsBy';
import { textMatches } from '@/utils/vietnamese';

import { TheKhoCuonRow } from '../../rows/RollRow';
import { texts } from '../../texts';
import { idOfRoll, type TheKhoCuonItem } from '../../types';
import { placeCards } from '../../updateLocation/placeRolls';
import { getInventoryDiagramDetail } from '../requests';
import { DiagramSlice } from '../slice';
import type { LocationReply } from '../types';

const noGap = () => null;
const noRolls: TheKhoCuonItem[] = [];

const isFound = (roll: TheKhoCuonItem, search: string) =>
  textMatches(
    `${roll.roll_No} ${roll.lot_No} ${roll.maHang} ${roll.tenChungLoaiVatTu} ${roll.tenMau_VatTu}`,
    search,
  );

const lengthOf = (rolls: TheKhoCuonItem[]) => sumOf(rolls, ({ soLuong_Ton }) => soLuong_Ton);

const Place = ({ result, listTheKhoCuon }: LocationReply) => (
  <View style={styles.place}>
    <View style={styles.line}>
      <Text style={AppTexts.heading}>Vị trí {result.ma_ViTriKho}</Text>
      <Text style={AppTexts.small}>
        {formatNumber(listTheKhoCuon.length)} cuộn, {formatNumber(lengthOf(listTheKhoCuon))} YDS
      </Text>
    </View>
    {result.phanTram !== undefined && (
      <FillBar percent={result.phanTram} text={String(formatNumber(result.phanTram))} half={50} />
    )}
  </View>
);

/** The rolls on a location. */
export default function DiagramDetail() {
  const { id_ViTriKho } = useParams<'DiagramDetail'>();
  const location = useFetch(getInventoryDiagramDetail({ id_ViTriKho }));
  const rolls = location.data?.listTheKhoCuon ?? noRolls;
  const { search, props } = useSearch('type');
  const { on, isChosen, toggle, untick, entries, chosen } = useSelectMode(rolls, idOfRoll);
  const sections = useMemo(
    () =>
      sectionsBy(
        rolls.filter(roll => isFound(roll, search)),
        ({ maHang }) => maHang,
      ),
    [rolls, search],
  );
  return (
    <DocumentScreen
      slice={DiagramSlice}
      title={texts.diagramsDetail}
      about={location.data?.result.ma_ViTriKho}
      search={{ ...props, placeHolder: 'Tìm kiếm', navRight: <HeaderMenu entries={entries} /> }}
      dataSource={location}
      decisions={
        on
          ? [{ label: `${texts.updateLocation} (${chosen.length})`, open: () => placeCards(chosen, untick) }]
          : undefined
      }
      renderContent={reload => (
        <AppSectionList
          data={sections}
          keyExtractor={roll => String(idOfRoll(roll))}
          renderItem={({ item }) => (
            <TheKhoCuonRow
              {...item}
              onPress={() =>
                on ? toggle(item) : navigate('TheKhoCuon', { id_TheKhoCuon: item.id_TheKhoCuon })
              }
              renderLeftItem={on ? () => <TickBox ticked={isChosen(item)} /> : undefined}
            />
          )}
          renderItemSeparator={noGap}
          listHeader={location.data && <Place {...location.data} />}
          headerStyle={styles.item}
          titleSectionStyle={styles.itemText}
          emptyText={Strings.common.emptyList}
          onRefresh={reload}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  place: { gap: scaleSize(8), padding: scaleSize(12) },
  line: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  item: {
    backgroundColor: AppColors.deepAccent,
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(6),
  },
  itemText: { ...AppTexts.strong, color: AppColors.white },
});
