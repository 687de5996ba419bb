import { FlatList, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppColors, AppMetrics, font, scaleSize } from '@/theme';

import type { Loadable } from '../hooks/useLoad';
import { BottomSheet } from '../layers/BottomSheet';
import { LoadingOrRetry } from '../placeholders/LoadingOrRetry';

interface Area {
  id: string | number;
  tenKhuVuc: string;
}

interface Props<T> {
  isShow: boolean;
  title?: string;
  lst: readonly T[];
  /** Load state of the areas, from `useFetch` or `useLoad`, if they have to be loaded. */
  read?: Loadable;
  /** The screen has to close the sheet itself. */
  onSelectedAction: (chosen: { item: T; index: number }) => void;
  onHideModal: () => void;
}

export const AreaPickerModal = <T extends Area>({
  isShow,
  title,
  lst,
  read,
  onSelectedAction,
  onHideModal,
}: Props<T>) => (
  <BottomSheet visible={isShow} onClose={onHideModal} title={title} scrolls={false} style={styles.sheet}>
    <FlatList
      style={styles.list}
      data={lst}
      keyExtractor={({ id }) => String(id)}
      keyboardShouldPersistTaps="always"
      ItemSeparatorComponent={Line}
      ListFooterComponent={read && <LoadingOrRetry dataSource={read} />}
      renderItem={({ item, index }) => (
        <TouchableOpacity
          style={styles.row}
          onPress={() => onSelectedAction({ item, index })}
          role="button"
          aria-label={item.tenKhuVuc}
        >
          <Text style={styles.name}>{item.tenKhuVuc}</Text>
        </TouchableOpacity>
      )}
    />
  </BottomSheet>
);

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  list: { flexGrow: 0, flexShrink: 1 },
  row: { padding: AppMetrics.padding / 2 + scaleSize(5) },
  name: font(16, 'regular', AppColors.black),
  line: { borderBottomColor: AppColors.deepGrey, borderBottomWidth: 0.5, height: 1 },
});
