import { InfoRow } from '../rows/InfoRow';
import { useConfirmClose } from '../unsaved/unsavedTracker';

interface Props {
  title: string;
  /** What the way out is called, such as "Thoát". */
  exit: string;
  onClose: () => void;
}

/** The heading of a sheet that says in words how it is left, in place of its title. */
export function ExitRow({ title, exit, onClose }: Props) {
  const askFirst = useConfirmClose();
  return <InfoRow name={title} description={exit} onPressDescription={() => askFirst(onClose)} />;
}
