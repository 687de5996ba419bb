/*
 * Lists the models with their capacity and lets the user search them. The rows come from the
 * slice, and the paged screen asks for them with the search text as the query. Both ways to the
 * form start here: a pressed row passes its model, the button passes nothing.
 */
import { StyleSheet } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { LabelValueRow } from '@/components/rows/LabelValueRow';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, scaleSize } from '@/theme';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import { texts } from '../../texts';
import { getListModelStart } from '../requests';
import { ModelManagerSlice } from '../slice';
import type { ModelItem } from '../types';

const idOf = (model: ModelItem) => model.modelNo;

/**
 * The whole model goes along as the route's parameters, which makes the form open for changing; it
 * shows these values before fetching newer ones.
 */
const renderModel = ({ item }: { item: ModelItem }) => (
  <LabelValueRow
    label={item.modelNo}
    value={formatNumberWithoutDecimal(item.soLuong_Max)}
    ioniconName="list-outline"
    colorIcon={AppColors.secondary2}
    onPress={() => navigate('ModelManagerCreate', item)}
    style={styles.row}
  />
);

export default function ModelManager() {
  // The same held list is passed to the screen below, so a page stored by the request shows up
  // through this selector.
  const { listModel } = useAppSelector(state => state.ModelManagerReducer);
  const { search, props } = useSearch('type');
  return (
    <PagedListScreen
      slice={ModelManagerSlice}
      title={texts.modelManager}
      search={{ ...props, placeHolder: 'Tìm kiếm model...' }}
      query={{ search }}
      held={listModel}
      ask={getListModelStart}
      idOf={idOf}
      renderItem={renderModel}
    >
      <FloatingButton label="Thêm mới" onPress={() => navigate('ModelManagerCreate')} />
    </PagedListScreen>
  );
}

/**
 * Declared after `renderModel`, which is fine as that function reads it when a row is drawn, after
 * the module has run.
 */
const styles = StyleSheet.create({ row: { minHeight: scaleSize(40) } });
