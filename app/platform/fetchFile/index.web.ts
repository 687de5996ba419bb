import type { FileRequest } from '.';

export const fetchFile = (url: string, request: FileRequest) => fetch(url, request as RequestInit);
