import { useStaleReload } from './stale';
import { WarningBanner } from './WarningBanner';

const TEXT = 'Dữ liệu vừa thay đổi nhưng chưa tải lại được, thông tin dưới đây có thể đã cũ';

/** Warning above a screen that couldn't be reloaded after a change. */
export function StaleBanner() {
  const readAgain = useStaleReload();
  return readAgain && <WarningBanner text={TEXT} button="Thử lại" onPress={readAgain} />;
}
