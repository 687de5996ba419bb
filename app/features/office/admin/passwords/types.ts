export interface EmployeeSuggestion {
  maNS: string;
  hoTen: string;
  soCMT: string;
}
