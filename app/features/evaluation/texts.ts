/** `screens.evaluation`. */
export const texts = {
  label: {
    evaluationSocial: 'Đánh giá trách nhiệm xã hội',
    evaluationDevice: 'Đánh giá thiết bị',
    evaluation5S: 'Đánh giá 5S',
    evaluationHS: 'Đánh giá an toàn vệ sinh',
    evaluationLaborUnion: 'Đánh giá công đoàn',
    evaluationVS: 'Kiểm tra nhà vệ sinh',
    audit5S: 'Đánh giá 5S',
    auditPre5S: 'Đánh giá 5S sơ bộ',
    auditSafe: 'Đánh giá an toàn',
    auditDetail: 'Chi tiết đánh giá',
    auditHS: 'An toàn vệ sinh thực phẩm',
    audit3Step1: 'Kiểm thực bước 1: trước khi chế biến',
    audit3Step2: 'Kiểm thực bước 2: khi chế biến',
    audit3Step3: 'Kiểm thực bước 3: trước khi ăn',
    auditLuuMau: 'Lưu mẫu thức ăn',
    audit5SErrors: 'Khắc phục lỗi 5S',
    errorsDetail: 'Chi tiết lỗi',
    branch: 'Đơn vị',
  },
};
