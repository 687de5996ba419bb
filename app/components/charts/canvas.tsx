import SvgChart, { SVGRenderer } from '@wuba/react-native-echarts/svgChart';
import { setPlatformAPI } from 'echarts/core';

import { letterWidth } from './room';

export const painter = SVGRenderer;
export const Canvas = SvgChart;

// Its own measure takes letters with tones for twice as wide as they are.
setPlatformAPI({
  measureText: (words, style = '') => ({
    width: words.length * parseFloat(/[\d.]+(?=px)/.exec(style)?.[0] ?? '10') * letterWidth,
  }),
});
