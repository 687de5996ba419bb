import { type ComponentType, useRef, useState } from 'react';
import { Animated, type FlatList, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheet } from '@/components/layers/BottomSheet';
import { ExitRow } from '@/components/layers/ExitRow';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { Divider } from '@/components/rows/Divider';
import { AppColors, AppTexts, scaleSize } from '@/theme';

interface Props<T> {
  title: string;
  /** Records with the scanned code; the sheet is open while there are any. */
  rows: T[];
  idOf: (row: T) => number;
  Row: ComponentType<T & { onPress: () => void }>;
  onClose: () => void;
  /** Called once the sheet has closed. */
  onChoose: (row: T) => void;
}

/** Several records bear the scanned code: which of them is meant? */
export function CodeChooser<T extends object>({ title, rows, idOf, Row, onClose, onChoose }: Props<T>) {
  const chosen = useRef<T>(undefined);
  const list = useRef<FlatList<T>>(null);
  const scrolled = useRef(new Animated.Value(0)).current;
  const [isDown, setIsDown] = useState(false);
  const follow = (offset: number) => {
    scrolled.setValue(offset);
    setIsDown(offset > 100);
  };
  return (
    <BottomSheet
      visible={rows.length > 0}
      onClose={onClose}
      onClosed={() => {
        const row = chosen.current;
        chosen.current = undefined;
        if (row) onChoose(row);
      }}
      header={<ExitRow title={title} exit="Close" onClose={onClose} />}
      scrolls={false}
      height={80}
    >
      <AppFlatList
        getRef={list}
        data={rows}
        keyExtractor={row => String(idOf(row))}
        renderItem={({ item }) => (
          <Row
            {...item}
            onPress={() => {
              chosen.current = item;
              onClose();
            }}
          />
        )}
        renderItemSeparator={Divider}
        flatListProps={{ onScroll: ({ nativeEvent }) => follow(nativeEvent.contentOffset.y) }}
      />
      {isDown && <ToTop scrolled={scrolled} onPress={() => list.current?.scrollToOffset({ offset: 0 })} />}
    </BottomSheet>
  );
}

/** Fades in as the list is scrolled down. */
const ToTop = ({ scrolled, onPress }: { scrolled: Animated.Value; onPress: () => void }) => {
  const { bottom } = useSafeAreaInsets();
  const follow = (inputRange: number[], outputRange: number[]) =>
    scrolled.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const look = { opacity: follow([100, 200], [0, 1]), transform: [{ scale: follow([100, 150], [0.6, 1]) }] };
  return (
    <Animated.View style={[styles.toTop, { bottom: bottom + scaleSize(20) }, look]}>
      <TouchableOpacity style={styles.round} onPress={onPress} role="button" aria-label="Lên đầu danh sách">
        <Text style={styles.top}>Top</Text>
      </TouchableOpacity>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  toTop: { position: 'absolute', right: scaleSize(20) },
  round: {
    alignItems: 'center',
    backgroundColor: AppColors.secondary2,
    borderRadius: scaleSize(25),
    height: scaleSize(50),
    justifyContent: 'center',
    width: scaleSize(50),
  },
  top: AppTexts.onColour,
});
