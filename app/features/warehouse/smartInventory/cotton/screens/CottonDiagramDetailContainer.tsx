/*
 * Shows where a bin is, what it holds, how full it is, and the rolls in it. A single request by
 * the bin's ID returns the bin and its rolls together, so the two can't come from different
 * answers. The rolls are shown without any action, as this screen changes nothing.
 */
import { StyleSheet, View } from 'react-native';

import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { FillBar } from '@/components/locations/FillBar';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { getDetailTrucQuanBong } from '../requests';
import { RollCard } from '../RollCard';
import { RollsHeading } from '../RollsHeading';
import { CottonDiagramSlice } from '../slice';
import type { RollOnCard } from '../types';

/**
 * Needs nothing from the component, so it lives outside and isn't created anew on each render.
 */
const renderRoll = ({ item }: { item: RollOnCard }) => <RollCard roll={item} />;

/** A bin with its rolls. */
export default function CottonDiagramDetailContainer() {
  const { id_ViTriKho } = useParams<'CottonDiagramDetailContainer'>();
  const of = useFetch(getDetailTrucQuanBong(id_ViTriKho));
  // Before the answer arrives `bin` is undefined, which leaves out the rows, the fill bar and the
  // count. The heading counts the rolls in the list, whereas 'Số cuộn' is the bin's own `soCuon`;
  // neither is derived from the other.
  const { result: bin, rolls = [] } = of.data ?? {};
  return (
    <DocumentScreen
      slice={CottonDiagramSlice}
      title={Strings.screens.cotton.diagramCottonDetail}
      dataSource={of}
      rows={
        bin && [
          { label: 'Vị trí', value: bin.maViTriKho },
          { label: 'Dãy', value: bin.day },
          { label: 'Ngăn', value: bin.ngan },
          { label: 'Loại vật tư', value: bin.tenLoaiVatTu },
          { label: 'Màu vật tư', value: bin.tenMau_VatTu },
          { label: 'Số cuộn', value: formatNumber(bin.soCuon) },
          { label: 'Số lượng', value: formatNumber(bin.soLuong) },
          { label: 'Ngày nhập kho', value: formatDate(bin.ngayNhapKho, 'DD/MM/YYYY') },
        ]
      }
      heading={
        bin && (
          <>
            <View style={styles.fill}>
              <FillBar percent={bin.phanTram} text={String(formatNumber(bin.phanTram))} half={50} />
            </View>
            <RollsHeading count={rolls.length} />
          </>
        )
      }
      lines={rolls}
      emptyText=""
      renderLine={renderRoll}
    />
  );
}

const styles = StyleSheet.create({ fill: { padding: scaleSize(10) } });
