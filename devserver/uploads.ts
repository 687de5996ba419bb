import { randomUUID } from 'node:crypto';
import { extname } from 'node:path';

import { Refusal, type Routes, sendFile } from './http';

const kept = new Map<string, File>();

/** Saves a file of a form (`call.body`) and returns the path at which the app finds it. */
export function keep(file: unknown): string {
  if (!(file instanceof File) || !file.size) {
    throw new Refusal(400, 'FILE_INVALID', 'Tệp gửi lên không hợp lệ');
  }
  // Every file gets a new name, as phones cache what they have loaded from an address.
  const name = `${randomUUID()}${extname(file.name)}`;
  kept.set(name, file);
  return `uploads/${name}`;
}

export const uploads: Routes = {
  'GET /office_files/uploads/:name': async ({ params, headers, response }) => {
    const file = kept.get(params.name);
    if (!file) throw new Refusal(404, 404, 'Không tìm thấy tệp');
    const type = file.type || 'application/octet-stream';
    return sendFile(response, headers, type, Buffer.from(await file.arrayBuffer()));
  },
};
