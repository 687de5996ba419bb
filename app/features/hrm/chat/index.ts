import type { Feature } from '../../manifest';
import { canViewChat } from '../permissions';
import { listenToChat } from './actions';

/** Conversations between two and in groups. */
export const chat: Feature = {
  key: 'hrm/chat',
  whenHome: () => (canViewChat() ? [listenToChat()] : []),
};
