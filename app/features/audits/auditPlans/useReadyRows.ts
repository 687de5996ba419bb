import { type FilledIn, rebaseCriteria } from '@/components/criteria/rebase';
import type { CriteriaForm, Filled } from '@/components/criteria/useCriteriaForm';
import type { FetchAction } from '@/components/hooks/useFetch';
import { useFetchOnDemand } from '@/components/hooks/useLoadOnDemand';
import { useUploads } from '@/components/photos/useUploads';
import { confirmOverwrite } from '@/conflicts/confirmOverwrite';
import type { AppAction } from '@/store/createReducer';
import { dispatchAndWait } from '@/store/dispatch';
import type { Photo } from '@/utils/photos';

interface Pictured<P> {
  savedImages: P[];
  localImages: P[];
}

interface Options<R extends { images: object[] }, P, Row> extends Omit<FilledIn<Row>, 'photos'> {
  /** Reloads the audit. */
  read: () => FetchAction<R>;
  rowsOf: (reply: R) => readonly Row[];
  /**
   * Converts typed numbers to what the back end returns. Otherwise the user's own save, if it got no response,
   * would look like a colleague's change.
   */
  asRead: (row: Row) => Row;
  /** Sends new photos of a criterion at once. Without it they go with the next save. */
  upload?: (row: Row, photos: P[], onSuccess: (images: R['images']) => void) => AppAction;
}

/**
 * Returns a function that prepares changed criteria for saving: it uploads their photos and merges colleagues'
 * changes. The result is `undefined` if that fails, or if the user wants to look at the changes first.
 */
export function useReadyRows<
  R extends { images: object[] },
  P extends Photo,
  Row extends Pictured<P> & { tenTieuChi: string },
>(
  { rows, edit, dataSource, idOf }: CriteriaForm<R, Row>,
  { read, rowsOf, asRead, upload, ...filledIn }: Options<R, P, Row>,
) {
  const ask = useFetchOnDemand();
  const sendOne = (row: Row, photo: P) =>
    dispatchAndWait(
      upload!(row, [photo], images => {
        dataSource.change(held => ({ ...held, images: [...held.images, ...images] }));
        edit(
          row,
          now => ({ localImages: now.localImages.filter(({ id }) => id !== photo.id) }) as Partial<Row>,
        );
      }),
    );
  /** One by one, so that only photos that fail are uploaded again. */
  const send = async (row: Row, photos: P[]) => {
    let areUp = true;
    for (const photo of photos) areUp = (await sendOne(row, photo)) && areUp;
    return areUp;
  };
  const photosUp = useUploads(rows, upload && send);

  return async ({ changed, baseVersions }: Filled<Row>) => {
    if (!(await photosUp(changed))) return undefined;
    const newest = await ask(read());
    if (!newest) return undefined;
    const versions = baseVersions.map(({ rows: held }) => ({ rows: held.map(asRead) }));
    const merged = rebaseCriteria({ rows: changed.map(asRead), baseVersions: versions }, rowsOf(newest), {
      ...filledIn,
      idOf,
      titleOf: ({ tenTieuChi }) => tenTieuChi,
      photos: upload ? [] : ['localImages'],
    });
    if (!(await confirmOverwrite(merged.replaced))) return undefined;
    const ids = changed.map(idOf);
    return { newest, rows: merged.rows, changed: merged.rows.filter(row => ids.includes(idOf(row))) };
  };
}
