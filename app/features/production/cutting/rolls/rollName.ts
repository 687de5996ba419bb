/** Name that the back end uses for all end pieces of rolls. */
export const END_PIECE = 'DAU_TAM';

/** Name to show; an end piece gets its lot, if given, to tell it from others. */
export const rollName = (cayVai: string, soLot = '') =>
  cayVai === END_PIECE ? `Đầu tấm${soLot && ` lot ${soLot}`}` : cayVai;
