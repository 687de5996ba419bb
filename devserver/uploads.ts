import { randomUUID } from 'node:crypto';
import { extname } from 'node:path';

import { Refusal, type Routes, sendFile } from './http';

const kept = new Map<string, File>();

/** Keeps a file of a form (`call.body`) and gives the path under which the app finds it again. */
export function keep(file: unknown): string {
  if (!(file instanceof File) || !file.size) {
    throw new Refusal(400, 'FILE_INVALID', 'Tệp gửi lên không hợp lệ');
  }
  // A name of its own for every file: phones keep what they once saw under an address.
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
