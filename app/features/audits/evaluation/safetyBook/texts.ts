/** `screens.safetyBook`. */
export const texts = { title: 'Sổ an toàn' };
