import { svg } from './draw';

/** Darkens an edge of a video, so that white controls show on any picture. */
const shade = (top: number, bottom: number) =>
  svg(
    2,
    64,
    `<linearGradient id="g" x2="0" y2="1"><stop stop-opacity="${top}"/><stop offset="1" stop-opacity="${bottom}"/></linearGradient>
    <rect width="2" height="64" fill="url(#g)"/>`,
  );

/** Gradients that are drawn over videos, by file name. */
export const shades = {
  'top-vignette.png': shade(0.7, 0),
  'bottom-vignette.png': shade(0, 0.7),
};
