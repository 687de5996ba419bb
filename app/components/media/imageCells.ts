export interface Cell {
  left: number;
  top: number;
  width: number;
  height: number;
}

const SHOWN = 5;

/**
 * Where up to five pictures lie in a frame: five in two columns, fewer with the first on top and the others in a
 * row below it, which takes `ratio` of the height where there are several.
 */
export function imageCells(count: number, width: number, height: number, ratio = 1 / 3): Cell[] {
  const shown = Math.min(count, SHOWN);
  const first = shown === SHOWN ? 2 : 1;
  const others = Math.max(shown - first, 0);
  const share = others > 1 ? ratio : others / 2;
  return Array.from({ length: shown }, (_, index) => {
    const inFirst = index < first;
    const [number, of] = inFirst ? [index, first] : [index - first, others];
    if (shown === SHOWN) {
      const side = width * (inFirst ? 1 - share : share);
      return {
        left: inFirst ? 0 : width - side,
        top: (number * height) / of,
        width: side,
        height: height / of,
      };
    }
    const side = height * (inFirst ? 1 - share : share);
    return { left: (number * width) / of, top: inFirst ? 0 : height - side, width: width / of, height: side };
  });
}
