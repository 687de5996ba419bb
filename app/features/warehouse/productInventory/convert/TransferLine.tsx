import { StyleSheet, Text, View } from 'react-native';

import { ChoiceField } from '@/components/select/ChoiceField';
import { AppTexts, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { CartonContents } from '../CartonContents';
import { contentsText } from '../mauCo';
import type { ViTri } from '../types';
import type { CartonChuyenPOItem, CartonNhapItem, MauCoChuyenPOItem } from './types';

interface Props<Line> {
  line: Line;
  /** Locations that the goods can be put on. */
  locations: readonly ViTri[] | undefined;
  onChange: (chosen: Partial<Line>) => void;
}

type Place = Pick<MauCoChuyenPOItem, 'id_ViTriKho_Nhap' | 'ma_ViTriKho_Nhap'>;

const PlaceField = ({ line, locations, onChange }: Props<Place>) => (
  <ChoiceField<Pick<ViTri, 'id' | 'maViTri'>>
    label="Vị trí nhập"
    title="Danh sách vị trí nhập"
    items={locations ?? []}
    value={
      line.id_ViTriKho_Nhap === undefined
        ? undefined
        : { id: line.id_ViTriKho_Nhap, maViTri: line.ma_ViTriKho_Nhap ?? '' }
    }
    idOf={({ id }) => id}
    textOf={({ maViTri }) => maViTri}
    onChange={({ id, maViTri }) => onChange({ id_ViTriKho_Nhap: id, ma_ViTriKho_Nhap: maViTri })}
    onClear={() => onChange({ id_ViTriKho_Nhap: undefined, ma_ViTriKho_Nhap: undefined })}
    style={styles.field}
  />
);

/** Colour and size of the goods, now and in the receiving PO. */
export const PiecesToTransfer = ({ line, ...place }: Props<MauCoChuyenPOItem>) => (
  <View>
    <Text style={AppTexts.strong}>{phrase`${line.tenMau_SanPham} | ${line.tenCo_SanPham}`}</Text>
    <Text style={AppTexts.note}>{phrase`→ ${line.tenMau_SanPham_Nhap} | ${line.tenCo_SanPham_Nhap}`}</Text>
    <PlaceField line={line} {...place} />
  </View>
);

interface CartonProps extends Props<CartonChuyenPOItem> {
  /** Kinds of cartons in the receiving PO. */
  kinds: readonly CartonNhapItem[] | undefined;
}

/** Kind of carton, with a field for the kind that it becomes in the receiving PO. */
export const CartonsToTransfer = ({ line, kinds, ...place }: CartonProps) => (
  <View>
    <CartonContents mauCo={line.mauCo} />
    <ChoiceField
      required
      label="Thùng"
      title="Danh sách thùng"
      items={kinds ?? []}
      value={contentsText(line.mauCo_Nhap) ? line : undefined}
      placeholder="Chọn loại thùng"
      idOf={({ id_Carton_Nhap }) => id_Carton_Nhap ?? 0}
      textOf={({ mauCo_Nhap }) => contentsText(mauCo_Nhap)}
      onChange={({ mauCo_Nhap, id_Carton_Nhap, id_ListXuatNhap }: CartonNhapItem) =>
        place.onChange({ mauCo_Nhap, id_Carton_Nhap, id_ListXuatNhap })
      }
      style={styles.field}
    />
    <PlaceField line={line} {...place} />
  </View>
);

const styles = StyleSheet.create({
  field: { marginBottom: 0, marginHorizontal: 0, marginTop: scaleSize(6) },
});
