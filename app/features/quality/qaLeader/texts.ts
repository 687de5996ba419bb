export const texts = { title: 'QA leader' };
