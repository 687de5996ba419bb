import { RefreshControl } from '@/platform/refresh';
import { AppColors } from '@/theme';

/**
 * For a list's or page's `refreshControl`. Springs back at once where the screen itself shows that it loads. Where it
 * can't be pulled just now give it nothing to do: taken away, it would have all it lies around set up anew.
 */
export const pullToRefresh = (onRefresh: (() => void) | undefined, refreshing = false) => (
  <RefreshControl
    enabled={onRefresh !== undefined}
    refreshing={refreshing}
    onRefresh={onRefresh}
    // An iPhone's can't be disabled: it becomes invisible.
    title={onRefresh && 'Đang tải'}
    titleColor={AppColors.danger}
    tintColor={onRefresh ? AppColors.secondary2 : 'transparent'}
  />
);
