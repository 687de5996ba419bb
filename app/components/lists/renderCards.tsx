import { StyleSheet } from 'react-native';

import { scaleSize } from '@/theme';

import { AppFlatList } from './AppFlatList';
import type { ListProps } from './PagedListScreen';

/** For `PagedListScreen`: cards have a frame of their own, so there are no lines between them. */
export const renderCards = <T,>(list: ListProps<T>) => (
  <AppFlatList {...list} flatListProps={{ contentContainerStyle: styles.list }} />
);

const styles = StyleSheet.create({ list: { padding: scaleSize(8) } });
