import { RefreshControl } from '@/platform/refresh';
import { AppColors } from '@/theme';

/** For a list's or page's `refreshControl`. Springs back at once: the screen itself shows that it loads. */
export const pullToRefresh = (onRefresh: () => void) => (
  <RefreshControl
    refreshing={false}
    onRefresh={onRefresh}
    title="Đang tải"
    titleColor={AppColors.danger}
    tintColor={AppColors.secondary2}
  />
);
