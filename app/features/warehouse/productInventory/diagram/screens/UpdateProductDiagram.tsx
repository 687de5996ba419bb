import { StyleSheet, Text, View } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatNumberWithoutDecimal } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { CartonContents } from '../../CartonContents';
import { contentsText } from '../../mauCo';
import { cartonsRule, piecesRule } from '../move';
import { MoveForm } from '../MoveForm';
import { getProductDiagramDetail } from '../requests';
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

const renderCartons = ({ mauCo, soLuong_ConLai }: TrucQuanCartonItem) => (
  <View style={styles.line}>
    <View style={commonStyles.flex}>
      <CartonContents mauCo={mauCo} />
    </View>
    <Left count={soLuong_ConLai} unit="thùng" />
  </View>
);

const namePieces = ({ tenMau_SanPham, tenCo_SanPham }: TrucQuanMauCoItem) =>
  phrase`Số lượng chuyển ${tenMau_SanPham} ${tenCo_SanPham}`;

const nameCartons = ({ mauCo }: TrucQuanCartonItem) => `Số thùng chuyển ${contentsText(mauCo)}`;

/** Moves cartons or hanging goods of a location to another one. */
export default function UpdateProductDiagram() {
  const { id_ViTriKho, maCN, hangTreo } = useParams<'UpdateProductDiagram'>();
  const read = useFetch(getProductDiagramDetail({ id_ViTriKho, maCN }), { reloads: false });
  const from = read.data?.result.ma_ViTriKho;
  const location = { id_ViTriKho, read, locations: read.data?.listViTri };
  return (
    <FeatureScreen slice={ProductDiagramSlice} title="Chuyển vị trí" about={from}>
      {from && <InfoRow name={`Từ vị trí ${from}`} />}
      {hangTreo ? (
        <MoveForm
          {...location}
          goods={read.data?.listTrucQuan_MauCo}
          field="listMauCo"
          rule={piecesRule}
          renderLine={renderPieces}
          labelOf={namePieces}
        />
      ) : (
        <MoveForm
          {...location}
          goods={read.data?.listTrucQuan_Carton}
          field="listCarton"
          rule={cartonsRule}
          renderLine={renderCartons}
          labelOf={nameCartons}
        />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(8) },
  left: { ...AppTexts.rowTitle, textAlign: 'right' },
});
