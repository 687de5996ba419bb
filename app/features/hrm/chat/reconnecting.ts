/**
 * How the chat's library reconnects to the server. After a restart of the server all phones reconnect, so each
 * waits for a random time: up to 10 seconds at first, and up to 20 after a failure.
 */
export const RECONNECTING = {
  reconnectionDelay: 5000,
  reconnectionDelayMax: 60_000,
  randomizationFactor: 1,
};
