/*
 * Shows the cartons of one inspection or bill in a grid and offers the work on them. Outside
 * select mode a press opens a carton, and buttons lead to the scanner and to labelling the bare
 * cartons. In select mode a press toggles the carton, and the only bar is the one that places the
 * chosen cartons. A small form creates empty cartons, provided a warehouse is known. The cartons
 * come from `dataSource`; this component keeps no copy of them.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { FloatingButton } from '@/components/buttons/FloatingButton';
import { codeFirst, type ServerMessage, tellChanged } from '@/components/documents/showServerMessage';
import { type FetchResult } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { NumberField } from '@/components/inputs/NumberField';
import { HeaderMenu } from '@/components/layers/HeaderMenu';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { useSelectMode } from '@/components/lists/useSelectMode';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';
import { commonStyles, scaleSize } from '@/theme';
import { isChosen } from '@/utils/chosenId';
import { formatNumber } from '@/utils/numbers';

import type { ChosenKho } from '../../WarehouseField';
import { canUpdateKhoPL, ifAllowed, ifMayUpdate } from '../permissions';
import { placeCartons } from '../placing/placeCartons';
import { deleteCartonInPackingList } from '../requests';
import { type CartonItem, isBare } from '../types';
import { CartonCard } from './CartonCard';

/**
 * Most cartons that can be created at once: 1000 is accepted, 1001 disables the button.
 */
const MOST = 1000;

interface Props {
  title: string;
  /** Name of the inspection or bill that the cartons belong to. */
  about?: string;
  dataSource: Omit<FetchResult<{ listCarton: CartonItem[] }>, 'change'>;
  /** No more cartons can be added. */
  isFull?: boolean;
  /** Warehouse that the list of inspections or bills was filtered by; 0 for all. */
  id_Kho: number;
  /** Creates so many empty cartons in the warehouse. */
  create: (count: number, id_Kho: ChosenKho, onSuccess: (reply: ServerMessage) => void) => AppAction;
  /** Wrap the function in `useCallback`, as all cards re-render with it. */
  onOpen: (carton: CartonItem) => void;
  /** Opens the scanner for filling the cartons. */
  onScan: () => void;
}

/**
 * Defined outside the component, like `keyOf`, so that its identity is the same on every render.
 */
const idOf = ({ id_Carton }: CartonItem) => id_Carton;
const keyOf = (carton: CartonItem) => String(idOf(carton));
const NO_DELETE = 'Tài khoàn chưa được phân quyền, hoặc đã có phụ liệu';

/**
 * Deletes a carton after a long press, in select mode too. The right to update and the absence of
 * contents are checked before the question, so nobody confirms a deletion that is then refused. As
 * a module function it keeps its identity, which the memoised cards rely on.
 */
async function remove(carton: CartonItem) {
  if (!canUpdateKhoPL() || carton.maHang) return void dialogs.tell('Cảnh báo', NO_DELETE, 'warning');
  if (!(await dialogs.ask('Xóa', 'Bạn muốn xóa thùng này?', ['Xóa', 'Cancel']))) return;
  dispatch(deleteCartonInPackingList(carton, tellChanged));
}

/** Cartons of an inspection or an import: here they are created, filled, and put on their locations. */
export function CartonsScreen({ title, about, dataSource, isFull, id_Kho, create, onOpen, onScan }: Props) {
  const cartons = dataSource.data?.listCarton;
  // The hook's `isChosen` is renamed because the imported `isChosen` is needed below to test the
  // warehouse ID.
  const { on, isChosen: isSelected, toggle, entries, chosen } = useSelectMode(cartons, idOf);
  const form = useForm(
    { count: 0 },
    {
      // Besides guarding against a missing warehouse, `isChosen` narrows the ID to the `ChosenKho`
      // type that `create` demands. Without a warehouse there is no action to send.
      send: ({ count }) =>
        isChosen(id_Kho)
          ? create(count, id_Kho, reply => {
              // Going back to 0 after success disables the button again, so a further press can't
              // create the same number twice. `form` may be used here because the callback runs
              // only after the constant has been assigned.
              form.setSaved({ count: 0 });
              tellChanged(codeFirst(reply));
            })
          : undefined,
    },
  );
  // Text that isn't a number becomes NaN through `Number`. The button's condition is a negated
  // range check, so NaN disables it just as 0 does.
  const { count } = form.value;
  // Taken from all cartons, not from the selection. While nothing is loaded the list is empty,
  // which hides the labelling bar.
  const bare = cartons?.filter(isBare) ?? [];

  const press = on ? toggle : onOpen;
  // Each new identity of this function makes the list render its items again, hence the
  // `useCallback`. Entering or leaving select mode changes `press` and so updates all cards, which
  // is needed as they gain or lose their tick boxes.
  const renderItem = useCallback(
    ({ item }: { item: CartonItem }) => (
      <CartonCard
        carton={item}
        isSelected={on ? isSelected(item) : undefined}
        onPress={press}
        onLongPress={remove}
      />
    ),
    [on, isSelected, press],
  );
  return (
    <FeatureScreen title={title} about={about} right={<HeaderMenu entries={ifAllowed(entries)} />}>
      {isChosen(id_Kho) ? (
        <View style={styles.create}>
          <NumberField
            inLine
            label="Nhập số thùng"
            placeholder="Nhập số thùng"
            value={count}
            whole
            onChange={typed => form.change({ count: Number(typed) })}
            style={commonStyles.flex}
          />
          <AppButton
            label="Thêm"
            role="do"
            disabled={!dataSource.data || isFull || form.sending || !(count > 0 && count <= MOST)}
            onPress={() => ifMayUpdate(() => form.submit())}
            style={styles.add}
          />
        </View>
      ) : (
        <InfoRow name="Hãy chọn kho ở danh sách để thêm thùng" />
      )}
      <InfoRow name="Danh sách carton" description={cartons && `${formatNumber(cartons.length)} thùng`} />
      <View style={commonStyles.flex}>
        <AppFlatList
          data={cartons}
          keyExtractor={keyOf}
          numColumns={2}
          renderItem={renderItem}
          renderItemSeparator={Gap}
          dataSource={dataSource}
          flatListProps={{ columnWrapperStyle: styles.columns, contentContainerStyle: styles.grid }}
        />
        {dataSource.data && !on && (
          <FloatingButton
            label="Quét mã thùng"
            icon="qr-code-outline"
            onPress={() => ifMayUpdate(onScan, undefined, 'Lỗi')}
          />
        )}
      </View>
      {!on && bare.length > 0 && (
        <ButtonBar
          buttons={[
            {
              label: `Dán QRCode cho ${formatNumber(bare.length)} thùng trống`,
              // Passes on only the IDs, in the order of the grid.
              onPress: () => ifMayUpdate(() => navigate('KhoPL_DanMaThung', { id_Carton: bare.map(idOf) })),
            },
          ]}
        />
      )}
      {on && (
        <ButtonBar
          buttons={[
            {
              label: `Cập nhật vị trí (${chosen.length})`,
              disabled: !chosen.length,
              onPress: () => placeCartons(chosen),
            },
          ]}
        />
      )}
    </FeatureScreen>
  );
}

/**
 * A component defined during render would be a new type each time, and React would remount every
 * separator. It may stand below its use, since it is read only when the screen renders.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  create: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(10), padding: scaleSize(10) },
  add: { minWidth: scaleSize(90) },
  columns: { justifyContent: 'space-between' },
  grid: { padding: scaleSize(4) },
  gap: { height: scaleSize(3) },
});
