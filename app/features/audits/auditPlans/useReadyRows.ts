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
  /** What is stored by now. */
  read: () => FetchAction<R>;
  rowsOf: (reply: R) => readonly Row[];
  /** The row as it is read once it is stored, where a number is typed: nobody is asked about his own lost try. */
  asRead: (row: Row) => Row;
  /** Sends new photos of a criterion at once. Without it they go with the next save. */
  upload?: (row: Row, photos: P[], onSuccess: (images: R['images']) => void) => AppAction;
}

/**
 * Gives what makes the changed criteria of an audit ready to go out: its photos are up, and what colleagues have stored of a
 * criterion meanwhile stays. Nothing where that can't be read, or has to be looked at first.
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
  /** One by one: whichever fails goes up again as it was, and no other with it. */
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
