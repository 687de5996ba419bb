import { sentCache } from '@/services/sentCache';

/** The room of the chat with a colleague, by personnel code, once it has been looked up. */
export const roomWith = sentCache<number>('chat with');
