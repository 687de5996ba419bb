import { StyleSheet, View } from 'react-native';

import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { HeaderMenu } from '@/components/layers/HeaderMenu';
import { FillBar } from '@/components/locations/FillBar';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import { texts } from '../../texts';
import { fillOf } from '../diagram';
import { Cartons, HangingGoods } from '../GoodsOnLocation';
import { getProductDiagramDetail } from '../requests';
import { ProductDiagramSlice } from '../slice';

/** Goods on a location, with a button to move them. */
export default function ProductDiagramDetail() {
  const { id_ViTriKho, maCN } = useParams<'ProductDiagramDetail'>();
  const diagram = useFetch(getProductDiagramDetail({ id_ViTriKho, maCN }));
  const { result: location, listTrucQuan_MauCo = [], listTrucQuan_Carton = [] } = diagram.data ?? {};
  const openMove = (hangTreo: boolean) => navigate('UpdateProductDiagram', { id_ViTriKho, maCN, hangTreo });
  return (
    <DocumentScreen
      slice={ProductDiagramSlice}
      title={texts.visualProduct}
      right={
        location && (
          <HeaderMenu
            entries={[
              { text: 'Chuyển thùng', onPress: () => openMove(false) },
              { text: 'Chuyển hàng treo', onPress: () => openMove(true) },
            ]}
          />
        )
      }
      dataSource={diagram}
      rows={
        location && [
          { label: 'Vị trí', value: location.ma_ViTriKho },
          { label: 'Dãy', value: location.day },
          { label: 'Mã hàng', value: location.maHang.replaceAll(',', '\n') || 'Trống' },
          { label: 'PO_No', value: location.po_No || 'Trống' },
          { label: 'Số lượng', value: formatNumberWithoutDecimal(location.soLuong_SanPham) },
          {
            label: 'Sức chứa',
            renderValue: () => (
              <View style={styles.fill}>
                <FillBar {...fillOf(location)} />
              </View>
            ),
          },
        ]
      }
      heading={
        listTrucQuan_MauCo.length || listTrucQuan_Carton.length ? (
          <>
            <HangingGoods rows={listTrucQuan_MauCo} />
            <Cartons rows={listTrucQuan_Carton} />
          </>
        ) : (
          <EmptyState text="Vị trí trống" />
        )
      }
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 5 } });
