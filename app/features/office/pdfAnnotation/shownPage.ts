import type { PageSize } from '@/platform/pdf';

import type { Point } from './types';

/** Rectangle on a PDF page. `x` and `y` are its lower left corner, unless `width` or `height` is negative. */
type Box = Point & PageSize;

/** What people see of a page. */
export interface ShownPage extends PageSize {
  /** Position of the upper left corner on paper, and the rotation of the paper in degrees. */
  origin: Point;
  angle: number;
}

interface Edges {
  left: number;
  right: number;
  bottom: number;
  top: number;
}

const edgesOf = ({ x, y, width, height }: Box): Edges => ({
  left: Math.min(x, x + width),
  right: Math.max(x, x + width),
  bottom: Math.min(y, y + height),
  top: Math.max(y, y + height),
});

/** Viewers cut a page to its crop box, and turn it clockwise by quarters. */
export function shownPage(paper: Box, crop: Box, rotation: number): ShownPage {
  const [whole, cut] = [paper, crop].map(edgesOf);
  const common: Edges = {
    left: Math.max(whole.left, cut.left),
    right: Math.min(whole.right, cut.right),
    bottom: Math.max(whole.bottom, cut.bottom),
    top: Math.min(whole.top, cut.top),
  };
  const isSeen = common.left < common.right && common.bottom < common.top;
  const { left, right, bottom, top } = isSeen ? common : whole;

  const quarters = ((Math.floor(rotation / 90) % 4) + 4) % 4;
  const [width, height] = quarters % 2 ? [top - bottom, right - left] : [right - left, top - bottom];
  const corners = [
    { x: left, y: top },
    { x: left, y: bottom },
    { x: right, y: bottom },
    { x: right, y: top },
  ];
  return { width, height, origin: corners[quarters], angle: quarters * 90 };
}
