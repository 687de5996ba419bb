import SvgChart, {
  type RNGestureHandlerGestureFactory,
  type SVGChartProps,
  SVGRenderer,
} from '@wuba/react-native-echarts/svgChart';
import { setPlatformAPI } from 'echarts/core';
import type { Ref } from 'react';
import { Gesture, GestureHandlerRootView } from 'react-native-gesture-handler';

import { letterWidth } from './room';

export const painter = SVGRenderer;

type DispatchEvents = Parameters<RNGestureHandlerGestureFactory>[1];

/**
 * Movement in points from which a touch counts as a drag; a smaller one may still be a tap or a scroll of the
 * page.
 */
const SLIP = 10;

const tapOf = (dispatchEvents: DispatchEvents) =>
  Gesture.Tap()
    .runOnJS(true)
    .withTestId('chart-tap')
    // By default, a press that lasts half a second or longer is ignored.
    .maxDuration(60_000)
    .maxDistance(SLIP)
    .onEnd((place, isTap) => {
      // Sends all events at one position: if the finger slips, the chart library would take the tap for a drag.
      if (isTap) dispatchEvents(['mousedown', 'mousemove', 'mouseup', 'click'], place);
    });

const panOf = (dispatchEvents: DispatchEvents) =>
  Gesture.Pan()
    .runOnJS(true)
    .withTestId('chart-pan')
    .maxPointers(1)
    .activeOffsetX([-SLIP, SLIP])
    .failOffsetY([-SLIP, SLIP])
    .onStart(place => dispatchEvents(['mousedown', 'mousemove'], place))
    .onUpdate(place => dispatchEvents(['mousemove'], place))
    .onEnd(place => dispatchEvents(['mouseup'], place));

const taps: RNGestureHandlerGestureFactory = (_, dispatchEvents) => tapOf(dispatchEvents);
const tapsAndPans: RNGestureHandlerGestureFactory = (_, dispatchEvents) => [
  panOf(dispatchEvents),
  tapOf(dispatchEvents),
];

interface Props {
  ref: Ref<SVGChartProps>;
  /** The chart is wider than its place and can be dragged sideways. Otherwise a drag only scrolls the page. */
  pans: boolean;
}

export const Canvas = ({ ref, pans }: Props) => (
  <GestureHandlerRootView style={unsized}>
    <SvgChart ref={ref} useRNGH gesture={pans ? tapsAndPans : taps} />
  </GestureHandlerRootView>
);

// Replaces the default style, which would fill the parent.
const unsized = {};

// The library's own measurement takes Vietnamese letters with tone marks for twice as wide as they are.
setPlatformAPI({
  measureText: (words, style = '') => ({
    width: words.length * parseFloat(/[\d.]+(?=px)/.exec(style)?.[0] ?? '10') * letterWidth,
  }),
});
