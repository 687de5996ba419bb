import { startBackEnd } from '.';

/** `tsx devserver/main.ts [port] [folder of the exported app]` */
const [port = '4000', web] = process.argv.slice(2);

startBackEnd({ port: Number(port), web }).then(({ url }) => console.log(`Back end: ${url}`));
