/*
 * Opens a location by its id and offers the form that moves its goods. The record comes from the
 * slice if it is the one asked for, and is read otherwise. Once it is there, `hangTreo` chooses
 * between hanging pieces and cartons. Both cases use the same form and differ in the goods, rule,
 * row and label they give it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useRecord } from '@/components/documents/useRecord';
import { useRead } from '@/components/hooks/useRead';
import { ReadSign } from '@/components/lists/ReadSign';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { AppTexts, commonStyles, font, scaleSize } from '@/theme';
import { formatNumberWithoutDecimal } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { CartonContents } from '../../CartonContents';
import { contentsText } from '../../mauCo';
import { getProductDiagramDetail } from '../actions';
import { cartonsRule, piecesRule } from '../move';
import { MoveForm } from '../MoveForm';
import { ProductDiagramSlice } from '../slice';
import type { TrucQuanCartonItem, TrucQuanMauCoItem } from '../types';

const Left = ({ count, unit }: { count: number; unit: string }) => (
  <Text style={styles.left}>
    {formatNumberWithoutDecimal(count)} {unit}
  </Text>
);

const renderPieces = ({ tenMau_SanPham, tenCo_SanPham, soLuong_SanPham }: TrucQuanMauCoItem) => (
  <View style={styles.line}>
    <Text style={[AppTexts.body, commonStyles.flex]}>{phrase`${tenMau_SanPham} / ${tenCo_SanPham}`}</Text>
    <Left count={soLuong_SanPham} unit="SP" />
  </View>
);

/**
 * Cartons are counted in `soLuong_ConLai`, where hanging pieces use `soLuong_SanPham`.
 */
const renderCartons = ({ mauCo, soLuong_ConLai }: TrucQuanCartonItem) => (
  <View style={styles.line}>
    <View style={commonStyles.flex}>
      <CartonContents mauCo={mauCo} />
    </View>
    <Left count={soLuong_ConLai} unit="thùng" />
  </View>
);

/**
 * Besides naming the line, this text becomes part of its key in `MoveForm`, so whatever changes
 * the text changes the key as well.
 */
const namePieces = ({ tenMau_SanPham, tenCo_SanPham }: TrucQuanMauCoItem) =>
  phrase`Số lượng chuyển ${tenMau_SanPham} ${tenCo_SanPham}`;

/**
 * A carton has no single colour and size, so its contents name it.
 */
const nameCartons = ({ mauCo }: TrucQuanCartonItem) => `Số thùng chuyển ${contentsText(mauCo)}`;

/** Moves cartons or hanging goods of a location to another one. */
export default function UpdateProductDiagram() {
  const { id_ViTriKho, hangTreo } = useParams<'UpdateProductDiagram'>();
  const { trucQuan, listViTri, listTrucQuan_MauCo, listTrucQuan_Carton } = useAppSelector(
    state => state.ProductDiagramReducer,
  );
  // The slice may hold another location, or the empty object it starts with, so the record is
  // matched by `id_ViTriKho` before it is used.
  const location = useRecord(trucQuan, id_ViTriKho, held => held.id_ViTriKho);
  // With the record at hand there is no action to run. Opening location 7 while the slice holds 5
  // gives no record, so 7 is read.
  const read = useRead(location ? undefined : getProductDiagramDetail({ id_ViTriKho }), { reloads: false });
  const form = { id_ViTriKho, locations: listViTri };
  // The form waits for the record. The saga stores the record, its goods and the locations in one
  // action, so the form starts with the goods of this very location and not with those of the one
  // before.
  return (
    <FeatureScreen slice={ProductDiagramSlice} title="Chuyển vị trí">
      {!location && <ReadSign of={read} failed={Strings.common.notKnown} />}
      {location &&
        (hangTreo ? (
          <MoveForm
            {...form}
            goods={listTrucQuan_MauCo}
            field="listMauCo"
            rule={piecesRule}
            renderLine={renderPieces}
            labelOf={namePieces}
          />
        ) : (
          <MoveForm
            {...form}
            goods={listTrucQuan_Carton}
            field="listCarton"
            rule={cartonsRule}
            renderLine={renderCartons}
            labelOf={nameCartons}
          />
        ))}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(8) },
  left: { ...font(13, 'bold'), textAlign: 'right' },
});
