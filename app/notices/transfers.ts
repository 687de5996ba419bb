import { sizeText } from '@/utils/fileTypes';
import { sumOf } from '@/utils/numbers';

interface Transfer {
  kind: 'upload' | 'download';
  loaded: number;
  /** In bytes; 0 where nobody knows. */
  total: number;
}

/** Uploads and downloads that are taking long. */
const long = new Map<object, Transfer>();
const listeners = new Set<() => void>();

/** In milliseconds: faster transfers aren't shown. */
const LONG = 3000;

/** Reports the progress of a file to the indicator at the bottom of the screen. */
export function beginTransfer(kind: Transfer['kind']) {
  const began = Date.now();
  const key = {};
  const changed = () => listeners.forEach(listen => listen());
  return {
    tell: (loaded: number, total: number) => {
      if (Date.now() - began < LONG) return;
      long.set(key, { kind, loaded, total });
      changed();
    },
    end: () => {
      if (long.delete(key)) changed();
    },
  };
}

export function onTransfer(listen: () => void): () => void {
  listeners.add(listen);
  return () => void listeners.delete(listen);
}

/** How far all uploads are, or else the downloads; '' where none takes long. */
export function transferText(): string {
  const all = [...long.values()];
  const uploads = all.filter(({ kind }) => kind === 'upload');
  const shown = uploads.length ? uploads : all;
  if (!shown.length) return '';
  const loaded = sumOf(shown, one => one.loaded);
  const total = sumOf(shown, one => one.total);
  const isKnown = shown.every(one => one.total > 0);
  if (uploads.length && isKnown && loaded >= total) return 'Đã gửi xong, đang chờ máy chủ trả lời';
  const share = isKnown ? ` ${Math.floor((100 * loaded) / total)}%` : loaded ? ` ${sizeText(loaded)}` : '';
  return (uploads.length ? 'Đang gửi' : 'Đang tải về') + share;
}
