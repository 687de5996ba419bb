/**
 * Holds the Vietnamese title of the laboratory test feature.
 */
export const texts = { title: 'Kết quả thử nghiệm' };
