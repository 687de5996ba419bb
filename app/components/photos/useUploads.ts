import { useEffect, useEffectEvent, useState } from 'react';

import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { base64Of } from '@/platform/files';
import { withTimeout } from '@/services/timeouts';
import type { Photo } from '@/utils/photos';

interface Options<P, Row> {
  /** Uploads one photo, removes it from the row's new ones, and resolves to whether it succeeded. */
  send?: (row: Row, photo: P) => Promise<boolean>;
  /** Whether the row is saved, so that its photos can be uploaded; by default all are. */
  isSaved?: (row: Row) => boolean;
  /** Removes a new photo from its row. */
  remove: (row: Row, photo: P) => void;
  titleOf: (row: Row) => string;
}

const isReadable = ({ uri }: Photo) =>
  base64Of(uri).then(
    () => true,
    () => false,
  );
/** In milliseconds: for so long, a save waits for photos that are being uploaded. */
const PATIENCE = 10_000;

const noIds: ReadonlySet<Photo['id']> = new Set();

/**
 * Uploads new photos of a sheet's saved rows as soon as they are added. Photos never hold back other input: those
 * that fail stay in their rows, and a photo whose file the phone has deleted is removed, as it could never be
 * saved.
 */
export function useUploads<P extends Photo, Row extends { localImages: P[] }>(
  rows: readonly Row[],
  { send, isSaved = () => true, remove, titleOf }: Options<P, Row>,
) {
  /** By photo ID: whether its last upload succeeded. */
  const [sent] = useState(() => new Map<Photo['id'], Promise<boolean>>());
  const [failed, setFailed] = useState(noIds);
  const hasFailed = ({ id }: Photo) => failed.has(id);

  const isThere = async (row: Row, photo: P) => {
    if (await isReadable(photo)) return true;
    remove(row, photo);
    void dialogs.tell('', `Ảnh không còn trên máy, hãy chụp lại:\n${titleOf(row)}`, 'warning');
    return false;
  };
  const sendOne = async (row: Row, photo: P) => {
    const isUp = (await isThere(row, photo)) && (await send!(row, photo));
    if (!isUp) setFailed(held => new Set([...held, photo.id]));
    return isUp;
  };
  const goesUp = (row: Row) => send !== undefined && isSaved(row);
  /** Uploads one photo after another, as a poor network can't carry all photos of a row at once. */
  const sendOf = (isToSend: (photo: P) => boolean) => {
    for (const row of rows.filter(goesUp)) {
      let before: Promise<unknown> = Promise.resolve();
      for (const photo of row.localImages.filter(isToSend)) {
        const isUp = before.then(() => sendOne(row, photo));
        sent.set(photo.id, isUp);
        before = isUp;
      }
    }
  };
  const sendNew = useEffectEvent(() => sendOf(({ id }) => !sent.has(id)));
  const canSend = send !== undefined;
  useEffect(() => {
    if (canSend) sendNew();
  }, [canSend, rows]);

  const sendAgain = () => {
    setFailed(noIds);
    sendOf(hasFailed);
  };
  return {
    /** The rows with photos whose upload has failed. */
    failed: rows.filter(({ localImages }) => localImages.some(hasFailed)).map(titleOf),
    sendAgain,
    /**
     * To be called before a save: sends failed photos again, and waits a moment for those in flight. Resolves to the
     * photos that the save has to leave out, as they aren't uploaded or can't be read.
     */
    finish: async (): Promise<P[]> => {
      const photos = rows.flatMap(row => row.localImages.map(photo => ({ row, photo })));
      if (!photos.length) return [];
      sendAgain();
      const isReady = (row: Row, photo: P) => (goesUp(row) ? sent.get(photo.id)! : isThere(row, photo));
      const all = photos.map(({ row, photo }) =>
        withTimeout(isReady(row, photo), PATIENCE).catch(() => false),
      );
      await AppGlobals.coverUntil(Promise.all(all));
      const areReady = await Promise.all(all);
      return photos.filter((_, index) => !areReady[index]).map(({ photo }) => photo);
    },
  };
}
