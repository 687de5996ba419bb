import 'echarts/lib/chart/bar';
import 'echarts/lib/chart/line';
import 'echarts/lib/chart/pie';
import 'echarts/lib/component/dataZoom';
import 'echarts/lib/component/gridSimple';
import 'echarts/lib/component/markLine';
import * as echarts from 'echarts/core';
import { memo, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { useBubble } from '../layers/Tooltip';
import { barOption } from './barOption';
import { Canvas, painter } from './canvas';
import { columnOption } from './columnOption';
import { detailsOf, type Figure } from './figure';
import { pieOption } from './pieOption';
import { roomOf } from './room';

interface Props {
  figure: Figure;
  size: { width: number; height: number };
  /** Height of the plot, without the labels above and below it. */
  height: number;
}

echarts.use([painter]);

/** The picture itself. Its library is large, so it is loaded with the first chart. */
function Drawing({ figure, size: { width, height: whole }, height }: Props) {
  const canvas = useRef(null);
  const { anchor, show, bubble } = useBubble();
  useEffect(() => {
    const chart = echarts.init(canvas.current, undefined, { renderer: 'svg', width, height: whole });
    if ('slices' in figure) {
      chart.setOption(pieOption(figure, height));
      return () => chart.dispose();
    }
    chart.setOption(figure.lying ? barOption(figure) : columnOption(figure, width, height));
    chart.getZr().on('click', ({ offsetX, offsetY }) => {
      const place = chart.convertFromPixel({ gridIndex: 0 }, [offsetX, offsetY])[figure.lying ? 1 : 0];
      if (place in figure.categories) show(detailsOf(figure, place));
    });
    return () => chart.dispose();
  }, [figure, width, whole, height, show]);
  const pans = !('slices' in figure) && !figure.lying && roomOf(figure, width).scrolls;
  return (
    <View ref={anchor}>
      <Canvas ref={canvas} pans={pans} />
      {bubble}
    </View>
  );
}

/**
 * Compares by content: screens create a new figure on each render, and redrawing an equal one would lose the
 * scroll position.
 */
export default memo(Drawing, (before, now) => JSON.stringify(before) === JSON.stringify(now));
