/*
 * Lets the user pick one of several records in a bottom sheet. A press notes the record and asks
 * the caller to close; the choice is passed on from the sheet's closed callback, not from the
 * press itself.
 */
import { type ComponentType, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { BottomSheet } from '@/components/layers/BottomSheet';
import { ExitRow } from '@/components/layers/ExitRow';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { Divider } from '@/components/rows/rows';
import { heightShare } from '@/theme';

/**
 * The caller owns the rows and thereby the visibility: `onClose` has to empty them, or the sheet
 * stays open.
 */
interface Props<T> {
  title: string;
  /** Open while there are some. */
  rows: T[];
  idOf: (row: T) => number;
  /**
   * Gets the record's fields spread as its props, together with `onPress`.
   */
  Row: ComponentType<T & { onPress: () => void }>;
  onClose: () => void;
  /** Once the sheet has gone. */
  onChoose: (row: T) => void;
}

/** Several records bear the scanned code: which of them is meant? */
export function CodeChooser<T extends object>({ title, rows, idOf, Row, onClose, onChoose }: Props<T>) {
  // A ref keeps the choice without drawing again, and outlasts the emptying of the rows.
  const chosen = useRef<T>(undefined);
  return (
    <BottomSheet
      visible={rows.length > 0}
      onClose={onClose}
      onClosed={() => {
        if (chosen.current) onChoose(chosen.current);
      }}
      scrolls={false}
      style={styles.sheet}
    >
      <ExitRow title={title} exit="Close" onClose={onClose} />
      <AppFlatList
        data={rows}
        keyExtractor={row => String(idOf(row))}
        renderItem={({ item }) => (
          <Row
            {...item}
            onPress={() => {
              // Noted before closing, so that it is there when the sheet reports that it has gone.
              chosen.current = item;
              onClose();
            }}
          />
        )}
        renderItemSeparator={Divider}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ sheet: { height: heightShare(80) } });
