import type { PickedFile } from '@/platform/filePicker';

import { ChoiceSheet } from '../layers/ChoiceSheet';
import { usePhotoSources } from '../photos/usePhotoSources';

interface Props {
  visible: boolean;
  onClose: () => void;
  title: string;
  onPicked: (files: PickedFile[]) => void;
}

/** Takes a photo, or picks photos or documents, five at a time. */
export function FileSourceSheet({ onPicked, ...sheet }: Props) {
  const { entries } = usePhotoSources({
    held: 0,
    limit: 5,
    size: { side: 900 },
    documents: true,
    onPicked,
  });
  return <ChoiceSheet {...sheet} entries={entries} />;
}
