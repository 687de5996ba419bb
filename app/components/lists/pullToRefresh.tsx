import { RefreshControl } from '@/platform/refresh';
import { AppColors } from '@/theme';

/**
 * For the `refreshControl` of a list or page. By default it springs back at once, for screens that show
 * themselves that they are loading. To disable it, pass undefined as `onRefresh`; removing the control would
 * remount everything inside it.
 */
export const pullToRefresh = (onRefresh: (() => void) | undefined, refreshing = false) => (
  <RefreshControl
    enabled={onRefresh !== undefined}
    refreshing={refreshing}
    onRefresh={onRefresh}
    // On iPhones it can't be disabled, so it is made invisible.
    title={onRefresh && 'Đang tải'}
    titleColor={AppColors.danger}
    tintColor={onRefresh ? AppColors.secondary2 : 'transparent'}
  />
);
