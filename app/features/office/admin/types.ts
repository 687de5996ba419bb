export const PREFIX = 'app/features/admin/';
