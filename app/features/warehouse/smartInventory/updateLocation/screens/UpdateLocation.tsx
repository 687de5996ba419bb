/*
 * Puts the listed rolls on a location that is picked from a list or scanned. The rolls live in the
 * slice, filled by another screen or by scans, while the warehouse of a scanned location and the
 * location itself are local state. Pressing the update button checks the input and then runs
 * `move`, which takes out the rolls of each request that succeeds. What remains in the list is
 * therefore still to be moved or unconfirmed. Leaving the screen clears the list.
 */
import { useEffect, useState } from 'react';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useFetch } from '@/components/hooks/useFetch';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { TakeOutButton } from '@/components/scan/TakeOutButton';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useSliceStatus } from '@/components/screens/SliceStatusOverlay';
import { useMarkUnconfirmed } from '@/components/unsaved/UnconfirmedBanner';
import { useMarkUnsaved } from '@/components/unsaved/unsavedTracker';
import { areScreensGone } from '@/navigation/currentRoute';
import { navigate } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { AppStore } from '@/store/AppStore';
import { dispatch, dispatchForOutcome } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import type { ActionOutcome } from '@/store/outcomes';

import { LocationField, NO_LOCATION } from '../../LocationField';
import type { CodeReply } from '../../lookUp';
import { canSmartInventory } from '../../permissions';
import { PackingListItemRow, TheKhoCuonRow } from '../../rows/RollRow';
import { texts } from '../../texts';
import type { KhoItem, PackingListItem, TheKhoCuonItem, ViTriKhoItem } from '../../types';
import { useWarehouse, WarehouseField } from '../../WarehouseField';
import {
  getInventoryLocation,
  getListInventory,
  postPackingListItemDetailUpdateLocation,
  postTheKhoCuonUpdateLocation,
} from '../requests';
import { movingRefusal } from '../rules';
import { forgetRolls, UpdateLocationSlice } from '../slice';
import type { HandedOver } from '../types';

type Roll = PackingListItem | TheKhoCuonItem;

const isCard = (roll: Roll): roll is TheKhoCuonItem => 'id_TheKhoCuon' in roll;
const keyOf = (roll: Roll) => (isCard(roll) ? `card ${roll.id_TheKhoCuon}` : `line ${roll.id_ItemDetail}`);

/** Removes rolls from the list. Reads the newest list from the store, as a scan may have added some. */
function takeOut(gone: readonly Roll[]) {
  // Compares keys instead of objects, so a roll is found even if the store now holds another
  // object for it.
  const keys = new Set(gone.map(keyOf));
  const stays = (roll: Roll) => !keys.has(keyOf(roll));
  const { listItemDetail, listTheKhoCuon } = AppStore.getState().UpdateLocationReducer;
  dispatch(
    UpdateLocationSlice.update({
      listItemDetail: listItemDetail.filter(stays),
      listTheKhoCuon: listTheKhoCuon.filter(stays),
    }),
  );
}

/** Moves the rolls, with one request for stock cards and one for delivered rolls, if there are any. */
async function move(
  { listItemDetail, listTheKhoCuon, onPlaced }: HandedOver,
  id_ViTriKho: number,
): Promise<ActionOutcome> {
  // Shared by both requests, so the second message gives the total: with 3 cards and 2 delivered
  // rolls, the messages say 3 and then 5.
  let count = 0;
  const moved = (rolls: readonly Roll[]) => () => {
    // Runs once per successful request. If the second one fails, the rolls of the first are
    // already gone from the list and aren't sent again on the next try.
    takeOut(rolls);
    onPlaced?.(rolls);
    count += rolls.length;
    AppGlobals.showToast({ type: 'success', text1: `Đã cập nhật vị trí ${count} cây vải` });
  };
  // Only creates the actions, nothing is sent yet. An empty list yields 0, which the loop treats
  // as done.
  const moves = [
    listTheKhoCuon.length &&
      postTheKhoCuonUpdateLocation({ id_ViTriKho, listTheKhoCuon }, moved(listTheKhoCuon)),
    listItemDetail.length &&
      postPackingListItemDetailUpdateLocation({ id_ViTriKho, listItemDetail }, moved(listItemDetail)),
  ];
  for (const action of moves) {
    // Waits for each outcome before the next request. Any outcome but `done` ends the loop, so the
    // delivered rolls aren't sent after a failed move of the cards.
    const end = action ? await dispatchForOutcome(action) : 'done';
    if (end !== 'done') return end;
  }
  return 'done';
}

/** Puts rolls on a location: those that another screen has passed on, and those that are scanned. */
export default function UpdateLocation() {
  const rolls = useAppSelector(state => state.UpdateLocationReducer);
  const { listItemDetail, listTheKhoCuon } = rolls;
  const { requesting } = useSliceStatus(UpdateLocationSlice);
  const [chosen, choose, ready] = useWarehouse();
  /** Warehouse of a scanned location. Not persisted, so the other screens keep the one the user has chosen. */
  const [scanned, setScanned] = useState<KhoItem>();
  // A scanned location's warehouse takes precedence over the chosen one, and with it decides which
  // locations are fetched.
  const kho = scanned ?? chosen;
  const [viTri, setViTri] = useState<ViTriKhoItem>();
  const inventory = useFetch(ready ? getListInventory({ id_Kho: kho.id_Kho }) : undefined, {
    reloads: false,
  });
  const { listKho, listViTri } = inventory.data ?? {};

  const ask = useLoadOnDemand();
  /** Selects a scanned location, together with its warehouse. */
  const take = (found: CodeReply) => {
    if (found.type !== 'location') return void dialogs.tell('Lỗi', NO_LOCATION, 'warning');
    const { id_Kho } = found.result;
    const other = listKho?.find(one => one.id_Kho === id_Kho);
    // Switches only to a warehouse that is in the loaded list and differs from the current one.
    // The location is selected in either case.
    if (other && id_Kho !== kho.id_Kho) setScanned(other);
    setViTri(found.result);
  };

  const all: Roll[] = [...listTheKhoCuon, ...listItemDetail];
  /** Rolls from another screen. They are still selected there, so they don't count as unsaved. */
  const [handedOver] = useState(() => new Set(rolls.onPlaced && all));
  useMarkUnsaved(all.some(roll => !handedOver.has(roll)));
  /** Rolls that were sent without getting a response. */
  const [tried, setTried] = useState<Roll[]>([]);
  // The mark depends on rolls that are still listed, so it ends once they have been taken out. The
  // callback treats the whole list as placed without sending it again, and tells the screen that
  // handed the rolls over.
  useMarkUnconfirmed(
    all.some(roll => tried.includes(roll)),
    () => {
      takeOut(all);
      rolls.onPlaced?.(all);
    },
  );
  useEffect(
    () => () => {
      // Runs when the screen is unmounted, so that the next visit doesn't start with these rolls.
      if (!areScreensGone()) dispatch(forgetRolls());
    },
    [],
  );

  const update = async () => {
    const refusal = movingRefusal(rolls, viTri !== undefined, canSmartInventory());
    // `movingRefusal` already covers a missing location. The second test lets TypeScript know that
    // `viTri` is set below.
    if (refusal || !viTri) return void dialogs.tell('Lỗi', refusal ?? '', 'warning');
    // Passes the rolls as they were when the button was pressed. A roll that is scanned meanwhile
    // stays in the list, since `takeOut` removes only the ones that were sent.
    const end = await move(rolls, viTri.id_ViTriKho);
    if (end === 'unconfirmed') setTried(all);
    // Clears the location, as the next rolls will probably go to another one.
    if (end === 'done') setViTri(undefined);
  };
  return (
    <FeatureScreen slice={UpdateLocationSlice} title={texts.updateLocation}>
      <WarehouseField
        items={listKho}
        read={inventory}
        value={kho}
        onChange={next => {
          choose(next);
          // Without this, the warehouse of an earlier scan would still hide the new choice. The
          // location is cleared as well, since it belongs to the previous warehouse.
          setScanned(undefined);
          setViTri(undefined);
        }}
      />
      <LocationField
        items={listViTri}
        read={inventory}
        value={viTri}
        onChange={setViTri}
        onCode={qr_Code => void ask(getInventoryLocation({ qr_Code }, take))}
      />
      <AppFlatList
        data={all}
        keyExtractor={keyOf}
        onRefresh={inventory.reload}
        emptyText="Quét mã cây vải để thêm vào danh sách"
        renderItem={({ item }) => {
          const renderBottomRight = () => (
            <TakeOutButton name={`cây ${item.roll_No}`} onPress={() => takeOut([item])} />
          );
          return isCard(item) ? (
            <TheKhoCuonRow {...item} renderBottomRight={renderBottomRight} />
          ) : (
            <PackingListItemRow {...item} renderBottomRight={renderBottomRight} />
          );
        }}
      />
      <ButtonBar
        buttons={[
          { label: texts.scanClothRoll, onPress: () => navigate('UpdateLocationScanQRCode') },
          { label: texts.updateLocation, disabled: requesting, onPress: () => void update() },
        ]}
      />
    </FeatureScreen>
  );
}
