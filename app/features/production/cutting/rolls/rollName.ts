/** How the back end calls a roll that is but the end of one. */
export const END_PIECE = 'DAU_TAM';

/** In words, with the lot where that tells end pieces apart. */
export const rollName = (cayVai: string, soLot = '') =>
  cayVai === END_PIECE ? `Đầu tấm${soLot && ` lot ${soLot}`}` : cayVai;
