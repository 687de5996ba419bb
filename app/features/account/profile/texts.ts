/**
 * Holds the Vietnamese wording of the profile and email screens: titles, labels, refusals and
 * success messages. The screens read it by key, so the wording can change freely, while a renamed
 * key has to be renamed where it is used too.
 */
export const profileTexts = {
  title: 'Thông tin cá nhân',
  hoTen: 'Họ và tên',
  maNS: 'Mã nhân sự',
  chucVu: 'Chức vụ',
  donVi: 'Đơn vị',
  soCMT: 'Số CCCD',
  ngaySinh: 'Ngày sinh',
  phoneNumber: 'Điện thoại',
  email: 'Email',
  password: 'Mật khẩu',
  verify: 'Xác thực',
  updatePhone: 'Đổi số điện thoại',
  updatePassword: 'Đổi mật khẩu',
  newPassword: 'Mật khẩu mới',
  confirmPassword: 'Nhập lại mật khẩu mới',
  errors: {
    emptyPhone: 'Vui lòng nhập số điện thoại',
    invalidPhone: 'Số điện thoại không hợp lệ',
    shortPassword: 'Mật khẩu mới phải có ít nhất 6 ký tự',
    passwordNotMatch: 'Mật khẩu nhập lại không khớp',
    defaultPassword: 'Mật khẩu mới không được trùng với số CCCD',
  },
  messages: {
    updatePhoneSuccess: 'Đã cập nhật số điện thoại',
    updatePasswordSuccess: 'Đã đổi mật khẩu. Lần đăng nhập sau hãy dùng mật khẩu mới.',
  },
};

/**
 * The keys under messages are the outcomes that ChangeEmail keeps in done: 'updated', 'resent' and
 * 'verified'. It looks the message up by that value.
 */
export const emailTexts = {
  title: 'Đổi email',
  email: 'Địa chỉ email',
  code: 'Mã xác nhận',
  buttons: {
    update: 'Cập nhật',
    verify: 'Xác thực',
    resend: 'Gửi lại mã',
  },
  errors: {
    emptyEmail: 'Vui lòng nhập địa chỉ email',
    invalidEmail: 'Địa chỉ email không hợp lệ',
    invalidCode: 'Mã xác nhận phải có 6 ký tự',
  },
  messages: {
    updated: 'Đã cập nhật email. Vui lòng nhập mã xác nhận vừa được gửi đến địa chỉ này.',
    resent: 'Đã gửi lại mã xác nhận. Vui lòng kiểm tra hộp thư của bạn.',
    verified: 'Đã xác thực địa chỉ email',
  },
};
