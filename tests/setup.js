// Each worker talks to a stand-in back end of its own; see tests/backEnd.ts.
process.env.EXPO_PUBLIC_SERVER = `http://localhost:${20000 + (process.pid % 20000)}`;
