// Each worker talks to a stand-in back end of its own; see tests/backEnd.ts. The system gives ports from 32768 on to
// whoever connects somewhere.
process.env.EXPO_PUBLIC_SERVER = `http://localhost:${20000 + (process.pid % 12000)}`;
