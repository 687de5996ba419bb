/** `screens.CutQuality`. */
export const cutQuality = { title: 'Chất lượng phòng cắt' };
