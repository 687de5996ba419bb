import SvgChart, { SVGRenderer } from '@wuba/react-native-echarts/svgChart';

export const painter = SVGRenderer;
export const Canvas = SvgChart;
