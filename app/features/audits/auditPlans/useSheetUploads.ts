import type { Sheet } from '@/components/criteria/useSheet';
import { useUploads } from '@/components/photos/useUploads';
import type { AppAction } from '@/store/createReducer';
import { perform } from '@/store/hooks';
import type { Photo } from '@/utils/photos';

interface Pictured {
  images: object[];
}

/** Sends new photos of a criterion, and hands over what the back end has made of them. */
type Upload<R extends Pictured, P, Row> = (
  row: Row,
  photos: P[],
  onSuccess: (images: R['images']) => void,
) => AppAction;

/** Photos of a sheet that is stored already go up by themselves; without `upload` they wait for its next save. */
export function useSheetUploads<R extends Pictured, P extends Photo, Row extends { localImages: P[] }>(
  { rows, edit, of }: Sheet<R, Row>,
  upload: Upload<R, P, Row> | undefined,
) {
  const send = (row: Row, photos: P[]) =>
    perform(
      upload!(row, photos, images => {
        of.change(held => ({ ...held, images: [...held.images, ...images] }));
        const ids = photos.map(({ id }) => id);
        edit(
          row,
          now => ({ localImages: now.localImages.filter(({ id }) => !ids.includes(id)) }) as Partial<Row>,
        );
      }),
    );
  return useUploads(rows, upload && send);
}
