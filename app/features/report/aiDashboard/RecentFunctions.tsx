/*
 * Shows recently opened functions as a grid of tiles. Their ids are read asynchronously and joined
 * in each render with the functions in the store, so a change in either one redraws the grid.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import { AppTexts, scaleSize } from '@/theme';

import { FunctionTile } from '../../main/home/FunctionTile';
import { getRecentFunctions, openFunction } from '../../main/home/openHomeFunction';

/** What the user opened last on the home screen. */
export function RecentFunctions() {
  const functions = useAppSelector(state => state.HomeReducer.groups);
  const focused = useIsFocused();
  // Undefined until the first read is done, which draws nothing; an empty list draws the note
  // instead.
  const [ids, setIds] = useState<readonly unknown[]>();
  // Reads again whenever the screen regains focus, since a function may have been opened while it
  // stayed mounted.
  useEffect(() => {
    if (focused) void getRecentFunctions().then(setIds);
  }, [focused]);
  if (!ids) return null;
  // Compares as text, so 7 matches '7'. Ids without a known function drop out, and the order of
  // `ids` is kept.
  const recent = ids.flatMap(id => functions.find(known => String(known.id) === String(id)) ?? []);
  if (!recent.length) return <Text style={AppTexts.note}>Chưa mở chức năng nào</Text>;
  return (
    <View style={styles.grid}>
      {recent.map(tile => (
        <TouchableOpacity
          key={tile.id}
          style={styles.tile}
          onPress={() => openFunction(tile)}
          role="button"
          aria-label={tile.name}
        >
          <FunctionTile data={tile} style={styles.picture} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSize(8) },
  tile: { width: '20%' },
  picture: { width: '100%' },
});
