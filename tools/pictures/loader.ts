import { applyPalette, GIFEncoder, quantize } from 'gifenc';

import { blue, ink, mist, render, svg } from './draw';

const side = 144;
const stitches = 12;
const steps = 24;

/** One frame of the loading indicator: a needle sews round a button, and its stitches fade until it returns. */
function frame(step: number) {
  const turn = (step / steps) * 360;
  const seam = Array.from({ length: stitches }, (_, at) => {
    const angle = (at * 360) / stitches;
    const behind = (turn - angle + 720) % 360;
    return (
      `<rect x="-7" y="-41" width="14" height="6" rx="3" fill="${blue}" opacity="${(1 - (behind / 360) * 0.85).toFixed(3)}" ` +
      `transform="rotate(${angle})"/>`
    );
  }).join('');
  return svg(
    side,
    side,
    `<circle r="38" fill="none" stroke="${mist}" stroke-width="17"/>${seam}
    <path fill="${ink}" stroke="#fff" stroke-width="3" paint-order="stroke" fill-rule="evenodd"
      transform="rotate(${turn + 8}) translate(0 -38)" d="M-4-4 28 2-4 4a4 4 0 0 1 0-8zm0 2.5a1.5 1.5 0 0 0 0 3l7-.5a1 1 0 0 0 0-2z"/>`,
    '-50 -50 100 100',
  );
}

/**
 * Puts the drawing on a white disc: GIF pixels are either opaque or transparent, so soft edges need a
 * background.
 */
function disc(picture: string) {
  const { pixels } = render(picture, '#fff');
  const middle = (side - 1) / 2;
  for (let at = 0; at < side * side; at++) {
    if (Math.hypot((at % side) - middle, Math.floor(at / side) - middle) > side / 2)
      pixels.fill(0, at * 4, at * 4 + 4);
  }
  return pixels;
}

export function loader() {
  const gif = GIFEncoder();
  for (let step = 0; step < steps; step++) {
    const pixels = disc(frame(step));
    const palette = quantize(pixels, 32, { format: 'rgba4444', oneBitAlpha: true });
    gif.writeFrame(applyPalette(pixels, palette, 'rgba4444'), side, side, {
      palette,
      delay: 60,
      transparent: true,
      transparentIndex: palette.findIndex(([, , , alpha]) => alpha === 0),
    });
  }
  gif.finish();
  return gif.bytes();
}
