import { useEffect, useEffectEvent } from 'react';

import { differIn, type FilledIn, rebaseCriteria } from '@/components/criteria/rebase';
import type { CriteriaForm, Filled, Left } from '@/components/criteria/useCriteriaForm';
import type { FetchAction } from '@/components/hooks/useFetch';
import { useFetchOnDemand } from '@/components/hooks/useLoadOnDemand';
import { useUploads } from '@/components/photos/useUploads';
import { confirmOverwrite } from '@/conflicts/confirmOverwrite';
import type { AppAction } from '@/store/createReducer';
import { dispatchAndWait } from '@/store/dispatch';
import { type Photo, unsavedPhotos } from '@/utils/photos';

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
  /** A criterion has a single photo, which a new one replaces. */
  onePhoto?: boolean;
  /** Sends new photos of a criterion at once. Without it they go with the next save. */
  upload?: (row: Row, photos: P[], onSuccess: (images: R['images']) => void) => AppAction;
}

/**
 * Whether a version of a criterion that got no response is saved: the user had changed more than its photos, and that
 * is what the back end has now.
 */
export function isVersionSaved<Row extends object>(
  sent: Row,
  before: Row,
  stored: Row,
  entries: FilledIn<Row>['entries'],
) {
  const fields = entries.flatMap(entry => entry.fields);
  return differIn(fields, sent, before) && !differIn(fields, sent, stored);
}

/**
 * Uploads the photos of an audit's criteria, and prepares changed criteria for saving by merging colleagues'
 * changes. Photos that can't be uploaded are `left` for later.
 */
export function useReadyRows<
  R extends { images: object[] },
  P extends Photo,
  Row extends Pictured<P> & { tenTieuChi: string },
>(
  { rows, edit, dataSource, idOf, baseVersions, confirm }: CriteriaForm<R, Row>,
  { read, rowsOf, asRead, onePhoto, upload, ...filledIn }: Options<R, P, Row>,
) {
  const ask = useFetchOnDemand();
  const remove = (row: Row, photo: P) =>
    edit(row, now => ({ localImages: now.localImages.filter(({ id }) => id !== photo.id) }) as Partial<Row>);
  const uploads = useUploads<P, Row>(rows, {
    titleOf: ({ tenTieuChi }) => tenTieuChi,
    remove,
    send:
      upload &&
      ((row, photo) =>
        dispatchAndWait(
          upload(row, [photo], images => {
            dataSource.change(held => ({ ...held, images: [...held.images, ...images] }));
            remove(row, photo);
          }),
        )),
  });

  /** Removes photos that the reloaded audit has, as the save that got no response has succeeded. */
  const removeSaved = useEffectEvent(() => {
    // Photos that are uploaded separately aren't part of a save.
    if (upload || !dataSource.data) return;
    const stored = rowsOf(dataSource.data);
    for (const row of rows) {
      const isSameRow = (other: Row) => idOf(other) === idOf(row);
      const [before, ...sent] = baseVersions.flatMap(version => version.rows.filter(isSameRow));
      const now = stored.find(isSameRow);
      const saved = sent.filter(
        version => now && isVersionSaved(asRead(version), asRead(before), now, filledIn.entries),
      );
      const localImages = unsavedPhotos(row, saved);
      if (localImages.length === row.localImages.length) continue;
      edit(row, { localImages } as Partial<Row>);
      confirm();
    }
  });
  useEffect(() => removeSaved(), [dataSource.data]);

  /** Photos that colleagues have added since, where the user has a new one. */
  const photosOfOthers = (
    own: readonly Row[],
    [base, ...unconfirmed]: Filled<Row>['baseVersions'],
    stored: readonly Row[],
  ) =>
    // After an unconfirmed save, the new photo may be the user's own.
    (unconfirmed.length ? [] : own)
      .filter(row => {
        const isSameRow = (other: Row) => idOf(other) === idOf(row);
        const known = base.rows.find(isSameRow)?.savedImages ?? [];
        const isNew = ({ id }: P) => !known.some(photo => photo.id === id);
        return row.localImages.length > 0 && stored.find(isSameRow)?.savedImages.some(isNew);
      })
      .map(({ tenTieuChi }) => `${tenTieuChi}: Ảnh`);

  /** `undefined` if there is nothing to save, or if the user wants to look at colleagues' changes first. */
  const prepare = async ({ changed, baseVersions }: Filled<Row>) => {
    const photosLeft = await uploads.finish();
    const newest = await ask(read());
    if (!newest) return undefined;
    const stored = rowsOf(newest);
    const isLeft = (photo: P) => photosLeft.includes(photo);
    const own = changed.map(row =>
      asRead({ ...row, localImages: row.localImages.filter(photo => !isLeft(photo)) }),
    );
    const versions = baseVersions.map(({ rows: held }) => ({ rows: held.map(asRead) }));
    const merged = rebaseCriteria({ rows: own, baseVersions: versions }, stored, {
      ...filledIn,
      idOf,
      titleOf: ({ tenTieuChi }) => tenTieuChi,
      photos: upload ? [] : ['localImages'],
    });
    const isSame = merged.rows.every((row, index) => row === stored[index]);
    if (upload && photosLeft.length && isSame) return undefined;
    const replacedPhotos = onePhoto ? photosOfOthers(own, baseVersions, stored) : [];
    if (!(await confirmOverwrite([...merged.replaced, ...replacedPhotos]))) return undefined;
    const ids = changed.map(idOf);
    const left = changed.flatMap((row): Left<Row> => {
      const localImages = row.localImages.filter(isLeft);
      return localImages.length ? [[row, { localImages } as Partial<Row>]] : [];
    });
    return { newest, rows: merged.rows, changed: merged.rows.filter(row => ids.includes(idOf(row))), left };
  };
  return { prepare, uploads };
}
