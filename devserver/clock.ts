const RealDate = Date;
let ahead = 0;
const now = () => RealDate.now() + ahead;

let isMovable = false;

/** For tests: sets the clock to this time, from which it continues. */
export function setClock(time: string) {
  ahead = RealDate.parse(time) - RealDate.now();
  if (isMovable) return;
  isMovable = true;
  globalThis.Date = new Proxy(RealDate, {
    construct: (date, given, by) => Reflect.construct(date, given.length ? given : [now()], by),
    get: (date, name) => (name === 'now' ? now : Reflect.get(date, name)),
  });
}
