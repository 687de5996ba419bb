/*
 * Shows an order or bill with its requested lines as cards above the items already issued on it.
 * The lines, their amounts and the press handlers come from the caller, while the remaining props
 * go on to `ExportedItems` unchanged. A card can ask `useSuggestion` for stock of its material in
 * `id_Kho`, and the element that this hook returns is rendered as a child of the screen. Folding
 * is local state that only hides the cards, so it affects neither the items nor the scan button.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { InfoRow } from '@/components/rows/InfoRow';
import { scaleSize } from '@/theme';

import type { NamedAccessory } from '../types';
import { type Exported, ExportedItems } from './ExportedItems';
import { OrderLineCard } from './OrderLineCard';
import { useSuggestion } from './useSuggestion';

/**
 * `name`, `heading` and `canScan` aren't picked, because `BillScreen` sets them itself.
 */
interface Props<R extends Exported, Line> extends Pick<
  ComponentProps<typeof ExportedItems<R>>,
  'title' | 'dataSource' | 'rows' | 'onScan'
> {
  /**
   * Undefined until the bill is loaded; the default `[]` then gives no cards and a disabled scan
   * button.
   */
  lines: Line[] | undefined;
  /**
   * `OrderLineCard` uses these texts as React keys, so they must differ within a line.
   */
  amountsOf: (line: Line) => string[];
  /** Warehouse whose stock is suggested. */
  id_Kho: number;
  /** Called when the card of a line is pressed. */
  onPress: (line: Line) => void;
  /** Opens a line with the items issued for it, if `onPress` does something else. */
  onOpen?: (line: Line) => void;
}

/** Order or bill on which accessories are issued: requested and issued quantities. */
export function BillScreen<R extends Exported, Line extends NamedAccessory & { id_NPL: number }>({
  lines = [],
  amountsOf,
  id_Kho,
  onPress,
  onOpen,
  ...bill
}: Props<R, Line>) {
  const [folded, setFolded] = useState(false);
  const { suggest, suggestion } = useSuggestion();
  return (
    <ExportedItems
      {...bill}
      name="Danh sách NPL xuất"
      canScan={lines.length > 0}
      heading={
        <>
          <InfoRow
            name="Chi tiết lệnh"
            description={folded ? 'Mở rộng' : 'Thu gọn'}
            onPressDescription={() => setFolded(!folded)}
          />
          {!folded && (
            <View style={styles.lines}>
              {lines.map((line, index) => (
                <OrderLineCard
                  key={index}
                  line={line}
                  amounts={amountsOf(line)}
                  onPress={() => onPress(line)}
                  actions={[
                    ...(onOpen ? [{ label: 'Đã xuất', onPress: () => onOpen(line) }] : []),
                    { label: 'Gợi ý', onPress: () => suggest(id_Kho, line.id_NPL) },
                  ]}
                />
              ))}
            </View>
          )}
        </>
      }
    >
      {suggestion}
    </ExportedItems>
  );
}

const styles = StyleSheet.create({
  lines: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    padding: scaleSize(4),
    rowGap: scaleSize(4),
  },
});
