import { dialogs } from '@/notices/dialogs';

export const surely = () => dialogs.ask('Bạn có chắc chắn?', '', ['Đồng ý', 'Hủy']);
