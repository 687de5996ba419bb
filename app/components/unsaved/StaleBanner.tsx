import { useIsBlocked, useStaleReload } from './stale';
import { WarningBanner } from './WarningBanner';

const CHANGED = 'Dữ liệu vừa thay đổi nhưng chưa tải lại được, thông tin dưới đây có thể đã cũ';
const OLD = 'Chưa tải lại được, thông tin dưới đây có thể đã cũ';

/** Warning above a screen that couldn't be reloaded. */
export function StaleBanner() {
  const readAgain = useStaleReload();
  const isBlocked = useIsBlocked();
  return (
    readAgain && (
      <WarningBanner
        text={isBlocked ? CHANGED : OLD}
        button={isBlocked ? 'Thử lại' : 'Tải lại'}
        onPress={readAgain}
      />
    )
  );
}
