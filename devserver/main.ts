import { startBackEnd } from '.';
import { setClock } from './clock';

/** Run with `tsx devserver/main.ts [port] [folder of the exported app]`. Tests set the start time with `CLOCK`. */
const [port = '4000', web] = process.argv.slice(2);
const { CLOCK } = process.env;
if (CLOCK) setClock(CLOCK);

startBackEnd({ port: Number(port), web }).then(({ url }) => console.log(`Back end: ${url}`));
