import { InteractionManager } from 'react-native';

// Lists draw their further rows between interactions. Without a deadline the browser waits for an idle moment
// instead, which doesn't come while somebody scrolls.
(InteractionManager as unknown as { setDeadline(ms: number): void }).setDeadline(8);
