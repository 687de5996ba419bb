import { useOutdated } from './outdated';
import { SignLine } from './SignLine';

const TEXT = 'Đã có thay đổi nhưng chưa tải lại được: những gì ở đây có thể đã cũ';

/** Above a screen that couldn't be read again after a change. */
export function OutdatedSign() {
  const readAgain = useOutdated();
  return readAgain && <SignLine text={TEXT} button="Thử lại" onPress={readAgain} />;
}
