/** `screens.meal`. */
export const texts = {
  title: 'Bữa ăn ca',
  order: 'Đăng ký ăn ca',
  menu: 'Thực đơn ăn ca',
  create: 'Lập thực đơn',
  report: 'Thống kê suất ăn',
  mealNotFound: 'Chưa có thực đơn cho ngày này',
  overTime: 'Đã hết hạn đăng ký bữa ăn này',
  registerSuccess: 'Đăng ký thành công',
  filter: {
    allBranch: 'Tất cả phòng ban',
    all: 'Tất cả',
    notRegisted: 'Chưa đăng ký',
    doNotEat: 'Không ăn',
    eat: 'Có ăn',
  },
};
