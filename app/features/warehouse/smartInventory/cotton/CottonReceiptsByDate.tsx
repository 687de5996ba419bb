/*
 * Shows the cotton receipts of a chosen day that match a search, in sections by date. `OfDay` asks
 * for them and passes the reply down; the receipts are then sorted, filtered and split by `dayOf`,
 * and a tap opens the receipt by its ID.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { StateChip } from '@/components/rows/StateChip';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { OfDay } from './OfDay';
import { listCottonDate } from './requests';
import { receiptMatches } from './rules';
import type { ListedReceipt } from './types';

const dayOf = ({ ngayLap }: ListedReceipt) => formatDate(ngayLap, 'DD/MM/YYYY');
/**
 * The year comes first so that comparing text compares time: as "DD/MM/YYYY", 31/01 would count as
 * later than 01/02.
 */
const sortKey = ({ ngayLap }: ListedReceipt) => formatDate(ngayLap, 'YYYY-MM-DD');
/** Compares the days only, so that receipts of one day keep their order. */
const latestDayFirst = (a: ListedReceipt, b: ListedReceipt) => sortKey(b).localeCompare(sortKey(a));

/** Mark that shows whether somebody has confirmed the receipt. */
const Confirmation = ({ by, name }: { by: string; name: string }) => (
  <View style={styles.mark} accessible aria-label={`${by} ${name ? 'đã' : 'chưa'} xác nhận`}>
    <Icon
      name={name ? 'checkmark-circle' : 'ellipse-outline'}
      size={scaleSize(20)}
      color={AppColors.success}
    />
    <Text style={AppTexts.small}>{by}</Text>
  </View>
);

/**
 * The chip's tone depends on `thuKho_XacNhan` alone: a receipt with just `nguoiXacNhan` has its
 * first mark ticked, but still waits.
 */
const renderReceipt = ({ item }: { item: ListedReceipt }) => (
  <InfoListItem
    title={item.soPhieuNhapTP}
    description={phrase`${item.ten_LoaiVatTu}\n${item.tenLoaiNhapKho}\n${item.nguoiLap}`}
    renderRight={() => (
      <>
        <StateChip name={item.tenTrangThai} tone={item.thuKho_XacNhan ? 'done' : 'waits'} />
        <View style={styles.marks}>
          <Confirmation by="KTT" name={item.nguoiXacNhan} />
          <Confirmation by="TKT" name={item.thuKho_XacNhan} />
        </View>
      </>
    )}
    onPress={() => navigate('CottonDetailItem', { id_NhapKho_ThanhPham: item.id_NhapKho_ThanhPham })}
    style={styles.row}
  />
);

const keyOf = ({ id_NhapKho_ThanhPham }: ListedReceipt) => String(id_NhapKho_ThanhPham);

/**
 * `sort` works in place, so it gets a copy and the fetched reply stays as it was; without data the
 * copy is an empty list. Filtering afterwards keeps the order, so receipts of one day remain
 * neighbours.
 */
export const CottonReceiptsByDate = ({ search }: { search: string }) => (
  <OfDay ask={listCottonDate}>
    {receipts => (
      <SectionedRows
        data={[...(receipts.data ?? [])].sort(latestDayFirst).filter(receiptMatches(search))}
        sectionOf={dayOf}
        centred
        renderItem={renderReceipt}
        keyExtractor={keyOf}
        dataSource={receipts}
      />
    )}
  </OfDay>
);

const styles = StyleSheet.create({
  row: { paddingHorizontal: scaleSize(12) },
  marks: { flexDirection: 'row', gap: scaleSize(12), marginTop: scaleSize(8) },
  mark: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(3) },
});
