/*
 * Scanned rolls are gathered into one list of codes, which is the sole state and feeds the count,
 * the held check and the rows. GatherScreen hands in each new code, and the button in a row takes
 * its roll out again.
 */
import { useState } from 'react';

import { AppFlatList } from '@/components/lists/AppFlatList';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { gathered } from '@/components/scan/gathered';
import { GatherScreen } from '@/components/scan/GatherScreen';
import { TakeOutButton } from '@/components/scan/TakeOutButton';
import { heightShare } from '@/theme';

import { BillSlice } from './pagedBills';

/** Rolls are scanned one after another, and a wrong one can be removed. */
export default function GalleryScans() {
  // The code itself serves as list key and as the value compared on removal, so a roll must stand
  // here once: removing filters out all equal entries.
  const [rolls, setRolls] = useState<string[]>([]);
  return (
    <GatherScreen
      slice={BillSlice}
      title="Quét cây bông"
      count={rolls.length}
      unit="cây"
      isHeld={code => rolls.includes(code)}
      onCode={code => setRolls(held => gathered(held, [code], roll => roll))}
    >
      <AppFlatList
        data={rolls}
        keyExtractor={roll => roll}
        emptyText="Chưa quét cây nào"
        renderItem={({ item }) => (
          <InfoListItem
            title={item}
            renderRight={() => (
              <TakeOutButton
                name={`cây ${item}`}
                onPress={() => setRolls(held => held.filter(roll => roll !== item))}
              />
            )}
          />
        )}
        flatListProps={{ style: { maxHeight: heightShare(40) } }}
      />
    </GatherScreen>
  );
}
