/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  SalaryMonth: {
    data: { thang: 1, nam: 2026, luongCB: 1_540_000, tongThuNhap: 40_840_000, soTienConNhan: 33_378_800 },
  },
  RewardYear: { year: 2025 },
};
