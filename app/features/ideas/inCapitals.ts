/** Titles of ideas stand in capitals. */
export const inCapitals = (title: string) => title.toLocaleUpperCase('vi');
