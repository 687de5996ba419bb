import { emptyForm, filePart, namedPart } from '@/platform/files';
import { cleanFileName, typeOf } from '@/utils/fileTypes';
import { fileUrl } from '@/utils/fileUrl';

import { Failure } from './normalizeError';

/**
 * A file on the phone or on the server. If its name is an address, the back end keeps the file that it has
 * there.
 */
export interface FormFile {
  uri: string;
  /** Sent unchanged, as some endpoints identify the file by its name. */
  name?: string;
  type?: string;
  /** If the server no longer has this file, the form is sent without it. */
  mayBeLost?: boolean;
}

export type FormField = [name: string, value: string | number | boolean | null | undefined | FormFile];

const isLost = (failure: unknown) => failure instanceof Failure && [404, 410].includes(Number(failure.code));

const contents = new WeakMap<FormData, FormField[]>();

/** The fields that a form was made of, as `FormData` can't be read on every platform. */
export const fieldsOf = (body: FormData) => contents.get(body);

/**
 * Creates a multipart body. The fields keep their order, names can repeat, and fields without a value are left
 * out. Files without a name or type get them from their address.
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
