/*
 * Shows one location: a fill bar, a table of the goods on it, and its cartons. The location is
 * fetched by the ID of the route, and the heading and the list both come from that one answer. A
 * press on a carton opens it, or ticks it in select mode, where a button at the bottom passes the
 * ticked ones to `placeCartons`.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useSearch } from '@/components/hooks/useSearch';
import { HeaderMenu } from '@/components/layers/HeaderMenu';
import { useSelectMode } from '@/components/lists/useSelectMode';
import { FillBar } from '@/components/locations/FillBar';
import { Divider } from '@/components/rows/Divider';
import { InfoRow } from '@/components/rows/InfoRow';
import { LabelDescRow } from '@/components/rows/LabelDescRow';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { CartonRow } from '../../cartons/CartonRow';
import { ifAllowed } from '../../permissions';
import { placeCartons } from '../../placing/placeCartons';
import type { CartonItem } from '../../types';
import { getDiagramAttachmentDetail } from '../requests';
import type { TrucQuanLocation } from '../types';
import { fillBar } from '../visual';

const idOf = ({ id_Carton }: CartonItem) => id_Carton;
/**
 * Several values come joined in one text: `AK-1, AK-2` is shown on two lines.
 */
const inLines = (texts: string) => texts.replaceAll(', ', '\n');

/**
 * The labels also serve as React keys of the rows, so no two of them may be the same. A location
 * without a date gets an empty text there.
 */
const rowsOf = (held: TrucQuanLocation): [label: string, value: string | number][] => [
  ['Khách hàng', inLines(held.tenKhachHang)],
  ['Mã hàng', inLines(held.maHang)],
  ['Chủng loại', inLines(held.tenChungLoaiVatTu)],
  ['Màu', inLines(held.tenMau_VatTu)],
  ['Cỡ', inLines(held.tenCo_VatTu)],
  ['Vị trí', held.ma_ViTriKho],
  ['Số thùng', formatNumber(held.soLuong_Thung)],
  ['Số lượng', formatNumber(held.soLuong)],
  ['Ngày nhập', held.ngay_NhapKho ? formatDate(held.ngay_NhapKho, 'DD/MM/YYYY') : ''],
];

/** The cartons on a location. */
export default function KhoPL_TrucQuan_Detail() {
  const { id_ViTriKho } = useParams<'KhoPL_TrucQuan_Detail'>();
  const location = useFetch(getDiagramAttachmentDetail(id_ViTriKho));
  // Both are undefined until the answer arrives, which is why the heading and the list below check
  // for them.
  const { diagramDetail, listCarton } = location.data ?? {};
  const { search, props } = useSearch('type');
  // Gets the full list and not the one narrowed by the search, so the selection isn't bound to the
  // rows that are visible at the moment.
  const { on, isChosen, toggle, entries, chosen } = useSelectMode(listCarton, idOf);

  // The dependencies are all that a row reads of the selection; without one of them, rows could
  // show or toggle an outdated selection. Outside select mode `isSelected` is undefined rather
  // than false, which sets "not selecting" apart from "not ticked".
  const renderCarton = useCallback(
    ({ item }: { item: CartonItem }) => (
      <CartonRow
        carton={item}
        showsQuantity
        isSelected={on ? isChosen(item) : undefined}
        onPress={() => (on ? toggle(item) : navigate('TrucQuan_CartonDetail', { id_Carton: item.id_Carton }))}
      />
    ),
    [on, isChosen, toggle],
  );
  // The search compares `maHang` only. A carton without one counts as having an empty text, so it
  // is listed at first and drops out as soon as something is searched for.
  return (
    <DocumentScreen
      title="Chi tiết trực quan"
      about={diagramDetail?.ma_ViTriKho}
      search={{
        ...props,
        placeHolder: 'Tìm kiếm',
        // No "select all" during a search, as it would include the hidden cartons.
        navRight: <HeaderMenu entries={ifAllowed(search ? entries.slice(0, 1) : entries)} />,
      }}
      dataSource={location}
      heading={
        diagramDetail && (
          <>
            <View style={styles.fill}>
              <FillBar {...fillBar(diagramDetail)} />
            </View>
            {rowsOf(diagramDetail).map(([label, value]) => (
              <LabelDescRow key={label} label={label} description={value} descStyle={styles.value} />
            ))}
            <InfoRow name="Danh sách carton" />
          </>
        )
      }
      lines={listCarton?.filter(({ maHang = '' }) => !search || maHang.includes(search))}
      emptyText="Không có carton nào"
      renderLine={renderCarton}
      separator={Divider}
      decisions={
        on
          ? [
              {
                label: `Cập nhật vị ví (${chosen.length})`,
                // Select mode can be on with nothing ticked yet, and then there is nothing to
                // place.
                disabled: () => !chosen.length,
                open: () => placeCartons(chosen),
              },
            ]
          : undefined
      }
    />
  );
}

const styles = StyleSheet.create({
  fill: { padding: scaleSize(10) },
  value: { ...AppTexts.small, textAlign: 'right' },
});
