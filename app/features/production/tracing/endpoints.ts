import { main } from '@/config/endpoints';

export const SHU_QRCODE = main('shu-qrcode');
