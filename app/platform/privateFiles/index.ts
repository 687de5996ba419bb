import { drop, empty, put } from './folder';

/** The newest request for each name. */
const wanted = new Map<string, object>();

/**
 * Makes a file that belongs to the signed-in user and gives its address; one of the same name is replaced.
 * `make` may leave the file anywhere. If it was asked for again meanwhile, or the user has signed out, nothing
 * of it stays.
 */
export async function privateFile(name: string, make: () => Promise<string>): Promise<string> {
  const request = {};
  wanted.set(name, request);
  const made = await make();
  try {
    if (wanted.get(name) !== request) throw new Error(`"${name}" is no longer wanted`);
    return put(made, name);
  } catch (failure) {
    drop(made);
    throw failure;
  }
}

/** Deletes the user's files on signing out. `isNeeded`: whether a draft of another user needs the file. */
export async function clearPrivateFiles(isNeeded: (name: string) => boolean = () => false) {
  wanted.clear();
  empty(isNeeded);
}
