import { StyleSheet, View } from 'react-native';

import type { PieFigure, Slice } from '@/components/charts/figure';
import { FigureChart } from '@/components/charts/FigureChart';
import { DataPlaceholder } from '@/components/placeholders/EmptyState';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { Strings } from '@/i18n';
import { commonStyles, scaleSize } from '@/theme';

import { getBCTQ } from '../requests';
import { useRoomReport } from '../RoomReport';
import type { Overview } from '../types';

const RED = '#FF6347';
const BLUE = '#2085ef';

const slice = (name: string, value: number, color: string): Slice => ({ name, value, color });

function chartsOf({ gioSay, doAm, sucChua: [room] }: Overview): [title: string, figure: PieFigure][] {
  return [
    [
      '1- Trực quan giờ sấy',
      {
        slices: gioSay.map(({ trangThai1, tongNhap }) =>
          slice(trangThai1, tongNhap, trangThai1 === 'Đủ' ? BLUE : RED),
        ),
      },
    ],
    [
      '2- Trực quan độ ẩm',
      {
        slices: doAm.map(({ trangThai2, tongKQ }, index) =>
          slice(trangThai2, tongKQ, index % 2 ? BLUE : RED),
        ),
      },
    ],
    [
      '3- Trực quan sức chứa',
      {
        slices: room
          ? [slice('Đang sấy', room.dangSay, RED), slice('Trống', room.sucChua - room.dangSay, BLUE)]
          : [],
      },
    ],
  ];
}

/** Drying times and humidity of the goods in a room, and its fill level. */
export default function DryerRoomVisualReport() {
  const { room, report, field, toChoose } = useRoomReport(getBCTQ);
  return (
    <FeatureScreen title={Strings.screens.dryer.titleVisualRoom}>
      {field}
      {room ? (
        <FetchedScroll dataSource={report}>
          {reply => (
            <View style={styles.charts}>
              {chartsOf(reply).map(([title, figure]) => (
                <View key={title} style={[commonStyles.card, styles.chart]}>
                  <InfoRow name={title} />
                  <View style={styles.figure}>
                    <FigureChart figure={figure} />
                  </View>
                </View>
              ))}
            </View>
          )}
        </FetchedScroll>
      ) : (
        <DataPlaceholder dataSource={report} toChoose={toChoose} />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  charts: { gap: scaleSize(12), padding: scaleSize(12) },
  figure: { paddingHorizontal: scaleSize(10) },
  chart: { gap: scaleSize(10), overflow: 'hidden', paddingBottom: scaleSize(10) },
});
