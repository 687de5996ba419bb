import { emptyForm, filePart, namedPart } from '@/platform/files';
import { cleanFileName, typeOf } from '@/utils/fileTypes';
import { fileUrl } from '@/utils/fileUrl';

import { Failure } from './normalizeError';

/** A file on the phone, or one the server holds. Where its name is an address, the back end keeps what lies there. */
export interface FormFile {
  uri: string;
  /** Goes out as it is: endpoints know the file by it. */
  name?: string;
  type?: string;
  /** Where the server has lost what it held, the others go without it. */
  mayBeLost?: boolean;
}

export type FormField = [name: string, value: string | number | boolean | null | undefined | FormFile];

const isLost = (failure: unknown) => failure instanceof Failure && [404, 410].includes(Number(failure.code));

const contents = new WeakMap<FormData, FormField[]>();

/** What a form was made of: it can't be read everywhere. */
export const fieldsOf = (body: FormData) => contents.get(body);

/**
 * A multipart body: its fields in this order, a name as often as it stands there, and none without a value.
 * Files that carry no name or type get them from their address.
 */
export async function formBody(fields: FormField[]): Promise<FormData> {
  const body = emptyForm();
  contents.set(body, fields);
  for (const [field, value] of fields) {
    if (value == null) continue;
    if (typeof value !== 'object') {
      body.append(field, String(value));
      continue;
    }
    const uri = fileUrl(value.uri);
    const name = value.name || cleanFileName(uri.split(/[?#]/)[0]);
    const type = value.type || typeOf(name) || 'application/octet-stream';
    const isKept = /^https?:/i.test(name);
    try {
      body.append(field, await (isKept ? namedPart(name, type) : filePart(uri, name, type)));
    } catch (failure) {
      if (!value.mayBeLost || !isLost(failure)) throw failure;
    }
  }
  return body;
}
