import { EnvConfig } from '@/config/EnvConfig';

/**
 * Address at which the mock back end simulates services outside the company: push messages, the maintenance
 * switch, app updates. Only the app's browser version uses it.
 */
export const mockServiceUrl = (path: string) => `${EnvConfig.IP_SERVER}outside/${path}`;

/** Listens to one kind of event; gives the way to stop. */
export function onMockServiceEvent<T>(path: string, listener: (data: T) => void): () => void {
  if (typeof EventSource === 'undefined') return () => {};
  const source = new EventSource(mockServiceUrl(path));
  source.onmessage = event => listener(JSON.parse(event.data));
  return () => source.close();
}
