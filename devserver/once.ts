import { type Call, Refusal } from './http';

/** All that a request says. A file is made anew for each sending, and known by its name and size. */
const contentOf = ({ params, query, body }: Call) =>
  JSON.stringify([params, query, body], (_, value) =>
    value instanceof File ? [value.name, value.size] : value,
  );

interface Done {
  content: string;
  reply: unknown;
}

/**
 * Does once what comes under an `Idempotency-Key`, and answers each time as it did then: the first answer may have got
 * lost. Other content under a key that is used up is refused, with that answer.
 */
export function once<User extends { maNS: string } | undefined>(
  handler: (call: Call, user: User) => unknown,
) {
  const turns = new Map<string, Promise<Done>>();
  return async (call: Call, user: User) => {
    const key = call.headers['idempotency-key'];
    if (!key) return handler(call, user);
    const name = `${user?.maNS} ${String(key)}`;
    const content = contentOf(call);
    const doIt = async () => ({ content, reply: await handler(call, user) });
    // What was refused isn't done.
    const turn = turns.get(name)?.catch(doIt) ?? doIt();
    turns.set(name, turn);
    const done = await turn;
    if (done.content === content) return done.reply;
    throw new Refusal(422, 'KEY_USED', 'Yêu cầu này đã được thực hiện với nội dung khác', done.reply);
  };
}
