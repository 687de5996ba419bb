import type { NhanSuItem } from '@/components/people/PersonRow';

import type { ParentTaskOption, Progress, TaskItem, TaskListEntry } from './types';

/** What the screens show: no back end holds tasks and requests yet. */

const ids = [
  '5b0e3c1a-7d42-4f7e-9a61-2c8f4d1e7b30',
  'c2a94f6d-1e83-4b5c-8d07-6f3a9e5b2c14',
  '8f71d2b5-3a6c-4e90-b1f8-d45c7a0e9362',
];
const titles = ['First Item', 'Second Item', 'Third Item'];

/** An entry of a task list with this id is a group with a list of its own. */
export const GROUP_ID = '1234567';

/** Ids repeat: nothing may rely on them. */
export const taskSampleList: TaskListEntry[] = Array.from({ length: 12 }, (_, index) => ({
  id: index < 10 ? ids[index % 3] : GROUP_ID,
  title: titles[index % 3],
}));

/** The name all of them are shown with, as long as names get. */
export const sampleName = 'Dự án phát triển phần mềm quản lý công việc, nên cần phải dài để test';

/** On the first page: groups with a list each, and tasks and requests to open at once. */
export const taskGroups: TaskListEntry[] = [
  { id: GROUP_ID, title: 'Phần mềm quản lý công việc' },
  { id: GROUP_ID, title: 'Cải tiến chuyền may' },
  { id: GROUP_ID, title: 'Chuẩn bị đánh giá khách hàng' },
];
export const recentTasks: (TaskListEntry & { progress: Progress })[] = [
  { id: ids[0], title: 'Lập danh sách máy may cần bảo trì trong tháng', progress: 'RUNNING' },
  { id: ids[1], title: 'Duyệt quy trình kiểm hàng cuối chuyền', progress: 'PENDING' },
  { id: ids[2], title: 'Gửi báo cáo năng suất tuần', progress: 'SUCCESS' },
];
export const recentRequests: typeof recentTasks = [
  { id: ids[0], title: 'Thêm báo cáo sản lượng theo giờ', progress: 'RUNNING' },
  { id: ids[1], title: 'Sửa mẫu phiếu xuất kho phụ liệu', progress: 'PENDING' },
  { id: ids[2], title: 'Cấp tài khoản cho nhân viên mới', progress: 'SUCCESS' },
];

const names = ['Nguyễn Thị Mai', 'Trần Văn Hùng', 'Lê Thanh Bình'];

/** Several people have the same name, and the last two entries are the same person: `maNS` identifies people. */
export const staff: NhanSuItem[] = Array.from({ length: 12 }, (_, index) => ({
  maNS: `NV0${Math.min(index, 10) + 101}`,
  hoTen: names[Math.min(index, 10) % 3],
  tenChucVu: 'Nhân viên văn phòng',
}));

/** Topics, each but the last with a task below it. */
export const parentTasks: ParentTaskOption[] = Array.from({ length: 39 }, (_, index) => {
  const id = index + 1;
  const isTopic = id % 2 === 1;
  return {
    id,
    isTopic,
    parentID: isTopic ? 0 : id - 1,
    taskName: isTopic ? `Chủ đề ${id}` : 'Theo dõi tiến độ và báo cáo kết quả hằng tuần cho trưởng bộ phận',
  };
});

const photo = { idFile: 1, name: 'mau-ao.jpg', url: 'ma_hang/AO-01.jpg', type: 'image' } as const;

export const sampleTask: TaskItem = {
  id: 1,
  title: 'Hoàn thiện màn hình chi tiết công việc',
  link: 'QELOffice/Văn phòng/Công việc/Nhóm/Danh sách/Công việc/Chi tiết',
  shortDescription: 'Màn hình hiển thị mọi thông tin của một công việc.',
  fullDescription: 'Người dùng xem và sửa được trạng thái, người thực hiện, thời gian, tài liệu và các bước.',
  steps: [
    { idStep: 1, titleStep: 'Dựng giao diện', isFinish: false },
    { idStep: 2, titleStep: 'Thống nhất nội dung với các phòng ban', isFinish: true },
  ],
  files: [photo, { idFile: 2, name: 'quy-trinh.pdf', url: 'tai_lieu/quy-trinh.pdf', type: 'pdf' }],
  request: { id: 1, name: 'Theo dõi công việc trên điện thoại' },
  status: { id: 1, name: 'Chưa giao' },
  assignee: staff[0],
  assignTo: [staff[1], staff[2]],
  requestConfirmFinish: true,
  startPlan: '2026-12-21 07:30',
  endPlan: '2026-12-25 17:30',
  startReal: '2026-12-21 08:00',
  endReal: '2026-12-24 16:00',
  comments: [
    { idComment: 1, maNS: staff[1].maNS, avatarUrl: '', file: photo, message: 'Em gửi ảnh mẫu đã duyệt.' },
    { idComment: 2, maNS: staff[2].maNS, avatarUrl: '', file: photo, message: 'Đã nhận, tuần này xong.' },
  ],
};

export const sampleRequest: TaskItem = {
  ...sampleTask,
  title: sampleTask.request.name,
  fullDescription: 'Các phòng ban cần xem và cập nhật công việc ngay trên điện thoại.',
  status: { id: 1, name: 'Đã tiếp nhận' },
};
