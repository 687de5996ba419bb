/*
 * Shows the rolls of an inspection report, narrowed by lot and search text, and binds a scanned QR
 * code to one of them. Pressing the button of an inspected roll sets labelled, which opens the
 * scanner, and the scan result goes to bind. From there the new label is sent to the server, with
 * changeLabel as the callback that updates the store. The parent owns the selection and the search
 * text; only the lot and the roll being labelled are kept here.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { RecordRows } from '@/components/documents/RecordRows';
import { AppFlatList } from '@/components/lists/AppFlatList';
import type { useSelectMode } from '@/components/lists/useSelectMode';
import { TickBox } from '@/components/rows/CheckRow';
import { InfoRow } from '@/components/rows/InfoRow';
import { QRScanModal } from '@/components/scan/QRScanModal';
import { ChoiceField } from '@/components/select/ChoiceField';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { canSmartInventory, NO_RIGHT } from '../permissions';
import { PackingListItemRow } from '../rows/RollRow';
import { sayUsed } from '../sayUsed';
import type { PackingListItem } from '../types';
import { changeLabel } from './changeLabel';
import { putInspectionDetail } from './requests';
import { isInspected, shownItems } from './rules';
import type { GiamDinhNPLDetail } from './types';

/**
 * The rows share one icon, so it is added to them all at the end.
 */
const fieldsOf = (report: GiamDinhNPLDetail) =>
  [
    { label: 'Số biên bản', value: report.so_GiamDinhNPL },
    { label: 'Khách hàng', value: report.tenKhachHang },
    { label: 'Ngày giám định', value: report.ngay_GiamDinhNPL },
    { label: 'Kho', value: report.ten_Kho },
    { label: 'Số PackingList', value: report.so_PackingList },
    { label: 'Số kiện', value: report.soKien },
    { label: 'Nhà cung cấp', value: report.nhaCungCap },
    { label: 'Số Bill', value: report.soBill },
    { label: 'Ngày lập', value: report.ngay_Lap },
    { label: 'Người lập', value: report.nguoiLap },
  ].map(row => ({ ...row, icon: 'information-circle' }));

/**
 * React Native lists expect string keys, so the numeric ID is converted.
 */
const keyOf = (item: PackingListItem) => String(item.id_ItemDetail);
const noSeparator = () => null;
/**
 * A lot is plain text, so it serves as both its own ID and its own label in the choice field.
 */
const sameText = (text: string) => text;

/** Whether a label can be assigned to the roll; shows a message if not. */
function canBeLabelled(item: PackingListItem) {
  // The right comes first, so a user without it gets that message even for a roll that hasn't been
  // inspected.
  if (!canSmartInventory()) void dialogs.tell('Cảnh báo', NO_RIGHT, 'warning');
  else if (!isInspected(item)) void dialogs.tell('Lỗi', 'Cây vải chưa được giám định', 'warning');
  else return true;
  // Both refusals end up here after starting their dialog, without waiting for it to close.
  return false;
}

interface Props {
  /** If given, its fields are shown above the rolls. */
  report?: GiamDinhNPLDetail;
  onHideReport: () => void;
  items: readonly PackingListItem[];
  search: string;
  selection: ReturnType<typeof useSelectMode<PackingListItem>>;
  /** Wrap the function in `useCallback`, as the rows re-render with it. */
  onOpen: (item: PackingListItem) => void;
  onRefresh: () => void;
}

/** Rolls of an inspection report, each with a button to assign a label. */
export function DeliveredRolls({ report, onHideReport, items, search, selection, onOpen, onRefresh }: Props) {
  // Undefined means all lots, as the placeholder says.
  const [lot, setLot] = useState<string>();
  // Blank lots are left out and repeated ones merged, in order of first appearance: 7, blank, 7, 3
  // gives 7 and 3. Taken from all items, so choosing a lot doesn't shorten the options.
  const lots = useMemo(() => [...new Set(items.map(({ lot_No }) => lot_No).filter(Boolean))], [items]);
  /** Roll that the next scanned label is assigned to. */
  const [labelled, setLabelled] = useState<PackingListItem>();

  // Looks for the code among all rolls of the report, including those hidden by the filters,
  // before anything is sent. A code already in use leaves labelled as it is, so the user can go on
  // to scan another one for the same roll.
  const bind = (qr_Code: string) => {
    // The scanner stays open, as the last roll's label may still be in front of the camera.
    const bearer = items.find(item => item.qr_Code === qr_Code);
    if (bearer) return sayUsed(`cho cây ${bearer.roll_No}`);
    // Closes the scanner, whose visibility depends on labelled. The checks below still see the
    // roll, because the setter only affects the next render and not the value this function
    // captured.
    setLabelled(undefined);
    if (!canSmartInventory()) void dialogs.tell('Lỗi', NO_RIGHT, 'warning');
    else if (labelled) {
      // The ID is taken out once, so the request and the callback refer to the same roll.
      const { id_ItemDetail } = labelled;
      dispatch(putInspectionDetail({ id_ItemDetail, qr_Code }, () => changeLabel(id_ItemDetail, qr_Code)));
    }
  };

  const { on, isChosen, toggle } = selection;
  // In select mode a press ticks the roll instead of opening it.
  const press = on ? toggle : onOpen;
  // The function is renewed only when the select mode or one of its handlers changes; with a
  // dependency left out, rows would go on using outdated ones. A roll counts as labelled as soon
  // as qr_Code isn't undefined, which also disables its button.
  const renderItem = useCallback(
    ({ item }: { item: PackingListItem }) => (
      <PackingListItemRow
        {...item}
        onPress={() => press(item)}
        renderLeftItem={() => on && <TickBox ticked={isChosen(item)} />}
        renderBottomRight={() => (
          <AppButton
            label={item.qr_Code === undefined ? 'Dán' : 'Đã dán'}
            disabled={item.qr_Code !== undefined}
            onPress={() => canBeLabelled(item) && setLabelled(item)}
            style={styles.label}
            textStyle={styles.labelText}
          />
        )}
      />
    ),
    [on, isChosen, press],
  );
  return (
    <>
      <ChoiceField
        label="Lot"
        title="Danh sách lot"
        items={lots}
        value={lot}
        placeholder="Tất cả"
        idOf={sameText}
        textOf={sameText}
        onChange={setLot}
        onClear={() => setLot(undefined)}
      />
      {report && <InfoRow name="Thông tin" description="Ẩn chi tiết" onPressDescription={onHideReport} />}
      <AppFlatList
        data={shownItems(items, lot, search)}
        keyExtractor={keyOf}
        onRefresh={onRefresh}
        renderItemSeparator={noSeparator}
        listHeader={report && <RecordRows rows={fieldsOf(report)} iconColor={AppColors.navyBlue} />}
        renderItem={renderItem}
      />
      <QRScanModal
        visible={labelled !== undefined}
        onRequestClose={() => setLabelled(undefined)}
        onSuccess={({ data }) => bind(data)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  label: {
    alignSelf: 'flex-end',
    backgroundColor: AppColors.secondary2,
    borderWidth: 0,
    minWidth: scaleSize(76),
  },
  labelText: { ...AppTexts.small, color: AppColors.white },
});
