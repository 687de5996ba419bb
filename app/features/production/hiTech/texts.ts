export const texts = {
  title: 'Hi-tech',
  lum: {
    title: 'LUM',
    orderTitle: 'Đơn đặt phần mềm',
    priceTitle: 'Báo giá',
    acceptanceTitle: 'Nghiệm thu',
    reportTitle: 'Báo cáo',
    waitingApproval1: 'Chờ duyệt 1',
    waitingApproval2: 'Chờ duyệt 2',
    approval: 'Đã duyệt',
  },
  vex: { title: 'VEX' },
};
