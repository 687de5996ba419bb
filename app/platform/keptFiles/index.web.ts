import { base64Of } from '../files';

/** A browser forgets its files when the page is closed: what is remembered is the file itself. */
export const keepFile = async (uri: string): Promise<string> =>
  uri.startsWith('data:') ? uri : `data:image/jpeg;base64,${await base64Of(uri)}`;

export const takeFromCache = (uri: string): string => uri;

export const keptFileUri = (kept: string): string => kept;

export const dropFile = (_uri: string) => {};

export const dropKeptFile = (_kept: string) => {};

export const lastingUri = (uri: string): string => uri;

export const presentUri = (written: string): string => written;

/** A browser's files end with its page. */
export const isFileGone = (uri: string): boolean => uri.startsWith('blob:');
