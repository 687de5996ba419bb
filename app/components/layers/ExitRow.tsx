import { InfoRow } from '../rows/InfoRow';
import { useAskFirst } from '../unsaved/unsaved';

interface Props {
  title: string;
  /** What the way out is called, such as "Thoát". */
  exit: string;
  onClose: () => void;
}

/** The heading of a sheet that says in words how it is left, in place of its title. */
export function ExitRow({ title, exit, onClose }: Props) {
  const askFirst = useAskFirst();
  return <InfoRow name={title} description={exit} onPressDescription={() => askFirst(onClose)} />;
}
