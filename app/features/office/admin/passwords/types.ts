/**
 * Sample of a found employee, from which the type is derived.
 */
export const suggestion = { maNS: '', hoTen: '', soCMT: '' };
export type EmployeeSuggestion = typeof suggestion;
