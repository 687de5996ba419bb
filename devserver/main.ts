import { startBackEnd } from '.';
import { setClock } from './clock';

/** `tsx devserver/main.ts [port] [folder of the exported app]`; tests say by `CLOCK` at what time it begins. */
const [port = '4000', web] = process.argv.slice(2);
const { CLOCK } = process.env;
if (CLOCK) setClock(CLOCK);

startBackEnd({ port: Number(port), web }).then(({ url }) => console.log(`Back end: ${url}`));
