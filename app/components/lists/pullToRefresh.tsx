import { RefreshControl } from '@/platform/refresh';
import { AppColors } from '@/theme';

/** For a list's or page's `refreshControl`. Springs back at once where the screen itself shows that it loads. */
export const pullToRefresh = (onRefresh: () => void, refreshing = false) => (
  <RefreshControl
    refreshing={refreshing}
    onRefresh={onRefresh}
    title="Đang tải"
    titleColor={AppColors.danger}
    tintColor={AppColors.secondary2}
  />
);
