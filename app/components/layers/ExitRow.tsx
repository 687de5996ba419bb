import { InfoRow } from '../rows/InfoRow';
import { useConfirmClose } from '../unsaved/unsavedTracker';

interface Props {
  title: string;
  /** Label of the button that closes the sheet, such as "Thoát" (exit). */
  exit: string;
  onClose: () => void;
}

/** Heading of a sheet with a text button that closes it, in place of the sheet's usual title. */
export function ExitRow({ title, exit, onClose }: Props) {
  const askFirst = useConfirmClose();
  return <InfoRow name={title} description={exit} onPressDescription={() => askFirst(onClose)} />;
}
