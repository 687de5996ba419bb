/** The three classes of an audit; a fourth isn't coloured. */
export const Audit5SColor = { colorClassA: '#00c000', colorClassB: '#ffff00', colorClassC: '#ff0000' };

const colors: Record<string, string | undefined> = {
  A: Audit5SColor.colorClassA,
  B: Audit5SColor.colorClassB,
  C: Audit5SColor.colorClassC,
};

export const classColor = (xepLoai: string) => colors[xepLoai];
