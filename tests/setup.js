// Each worker uses a mock back end of its own, see `tests/backEnd.ts`. Ports from 32768 on are left out, as the
// system assigns them to outgoing connections.
process.env.EXPO_PUBLIC_SERVER = `http://localhost:${20000 + (process.pid % 12000)}`;
