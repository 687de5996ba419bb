/*
 * Lets the user put the cut parts of one item into baskets, and save or delete them. One read
 * brings the lines and the item, and feeds an editable form. The edited lines are split into
 * complete ones, which a save sends, and incomplete ones, which a message names. Before sending,
 * the lines are read again, so that baskets changed by colleagues in the meantime are overwritten
 * only if the user agrees.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { CriteriaScreen } from '@/components/criteria/CriteriaScreen';
import { type Filled, useCriteriaForm } from '@/components/criteria/useCriteriaForm';
import type { EditRow } from '@/components/criteria/useEditedRows';
import { useFetchOnDemand } from '@/components/hooks/useLoadOnDemand';
import { SearchBox } from '@/components/inputs/SearchBox';
import { confirmOverwrite } from '@/conflicts/confirmOverwrite';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { reloadShown } from '@/store/shown';
import { AppColors, AppMetrics, scaleSize } from '@/theme';

import { LineCard } from '../LineCard';
import {
  isComplete,
  lineId,
  lineName,
  matchesSearch,
  offered,
  onNewestBaskets,
  validateLine,
  validateSum,
} from '../match';
import {
  onAdd_PhoiKien_CuttingBtp,
  onDelete_PhoiKien_CuttingBtp,
  onGetListDetail_CuttingBtp,
} from '../requests';
import { CuttingBtpSlice } from '../slice';
import type { PhoiKienItem } from '../types';

/**
 * Nothing is dispatched until the user agrees. The reload and the toast wait in the callback of
 * the request, so they don't run ahead of it.
 */
async function remove(line: PhoiKienItem) {
  if (!(await dialogs.ask('Xác nhận xóa', `Giỏ ${line.gioPhoiKien}: ${lineName(line)}`))) return;
  dispatch(
    onDelete_PhoiKien_CuttingBtp(line.id_GioPhoiKien, () => {
      reloadShown();
      AppGlobals.showToast({ type: 'success', text1: 'Đã xóa phối kiện thành công' });
    }),
  );
}

/**
 * A line that can't be edited gets no `edit`, even if the form offers one. As the function stands
 * outside the component, it stays the same between renders.
 */
const renderLine = (line: PhoiKienItem, edit: EditRow<PhoiKienItem> | undefined) => (
  <LineCard line={line} edit={line.canEdit_PK ? edit : undefined} onDelete={held => void remove(held)} />
);

/** The parts of an item at a branch, which go into baskets by lay and size. */
export default function Cut_BTPDetail() {
  const { dataPlan, indexTab } = useParams<'Cut_BTPDetail'>();
  const { maHang, maChiNhanh } = dataPlan;
  const [search, setSearch] = useState('');
  // Changes only with the search text, so a render for another reason passes the same filter on.
  const shows = useCallback((line: PhoiKienItem) => matchesSearch(line, search), [search]);

  // The form and the check before saving share this query, so both see the same lines. Each call
  // builds a new action.
  const read = () => onGetListDetail_CuttingBtp({ maHang, maChiNhanh, indexTab });
  const sheet = useCriteriaForm({
    kind: 'cut parts',
    id: undefined,
    newFor: [maHang, maChiNhanh, indexTab],
    read,
    rowsOf: ({ results }) => results.map(offered),
    idOf: lineId,
    editing: 'stays',
  });
  const { rows, changed, dataSource } = sheet;
  // The read brings the item with its current quantity. Until then, or if the read didn't find the
  // item, the quantity from the route is used. If the route says 468 and the read finds 500, both
  // the figure and the sum check change to 500.
  const { sl_SanPham } = dataSource.data?.item ?? dataPlan;
  const ask = useFetchOnDemand();
  // Merges the input with the newest baskets just before sending. The result is undefined if the
  // fresh read yields nothing or the user declines to overwrite, and `send` then passes that on
  // instead of building a save request.
  const withColleagues = async (filled: Filled<PhoiKienItem>) => {
    const newest = await ask(read());
    if (!newest) return undefined;
    const { lines, replaced } = onNewestBaskets(filled, newest.results);
    return (await confirmOverwrite(replaced)) ? lines : undefined;
  };
  const incomplete = changed.filter(line => !isComplete(line));
  // With three edited lines, one of them incomplete, this is a message with that one name. If none
  // is incomplete it is `false`, which also turns off the special message after saving.
  const missing =
    incomplete.length > 0 && `Chưa nhập đủ số giỏ và số sản phẩm:\n${incomplete.map(lineName).join('\n')}`;
  return (
    <CriteriaScreen
      slice={CuttingBtpSlice}
      title={Strings.screens.CuttingPhoiKienBTP.titleDetail}
      about={maHang}
      right={<ButtonAction iconName="refresh" label="Tải lại" onPress={dataSource.reload} />}
      sheet={sheet}
      figures={[
        { label: 'Mã hàng', value: maHang },
        { label: 'Số sản phẩm', value: sl_SanPham },
      ]}
      header={
        <View style={styles.search}>
          <SearchBox
            value={search}
            placeHolder="Tìm bàn, vải"
            onChangeText={setSearch}
            onSubmit={() => {}}
            onClear={() => setSearch('')}
            style={styles.box}
          />
        </View>
      }
      shows={shows}
      renderRow={renderLine}
      saves={
        rows.some(({ canEdit_PK }) => canEdit_PK)
          ? [
              {
                label: Strings.common.buttonSave,
                // Only complete lines are saved. The others keep their input, and a message names them.
                part: { rows: isComplete },
                unchanged: incomplete.length > 0,
                // If no complete line was edited, there is nothing to send, and the message about
                // incomplete lines is the result. Otherwise the sum check gets all rows, edited or
                // not, along with the quantity of the item.
                validate: filled => (filled.changed.length ? validateSum(rows, sl_SanPham) : missing),
                // Lines that the user hasn't touched skip this check, so their stored values can't
                // hold up a save.
                validateRow: line => changed.includes(line) && validateLine(line),
                ask: () => dialogs.ask('Xác nhận', ''),
                send: async (filled, stored) => {
                  const lines = await withColleagues(filled);
                  return lines && onAdd_PhoiKien_CuttingBtp(lines, () => stored());
                },
              },
            ]
          : []
      }
      tellSaved={
        missing ? () => void dialogs.tell('Thông báo', `Lưu thành công.\n${missing}`, 'warning') : undefined
      }
    />
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', marginHorizontal: scaleSize(10), marginTop: scaleSize(8) },
  box: {
    borderColor: AppColors.secondary2,
    borderRadius: scaleSize(5),
    borderWidth: 1,
    height: AppMetrics.thumb,
    marginLeft: 0,
  },
});
