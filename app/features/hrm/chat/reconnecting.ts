/**
 * How a phone reconnects to the chat's server, for its library. After a restart of the server all phones do: at
 * random within ten seconds, those that fail within twenty more.
 */
export const RECONNECTING = {
  reconnectionDelay: 5000,
  reconnectionDelayMax: 60_000,
  randomizationFactor: 1,
};
