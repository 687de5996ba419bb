/**
 * Holds the Vietnamese titles and labels for the meeting room screens.
 */
export const texts = {
  title: 'Phòng họp',
  titleAddRoom: 'Tạo phòng họp',
  titleUpdateRoom: 'Cập nhật phòng họp',
  titleBookingRoom: 'Đặt phòng họp',
  batDau: 'Bắt đầu',
  ketThuc: 'Kết thúc',
};
