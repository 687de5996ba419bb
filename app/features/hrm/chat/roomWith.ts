import { remembered } from '@/store/remembered';

/** The room of the chat with a colleague, by personnel code, once it has been looked up. */
export const roomWith = remembered<number>('chat with');
