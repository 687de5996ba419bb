/** Subscriptions run one after another: a sign-out's last one must not undo the next sign-in's first. */
export function inOrder(change: (topic: string) => Promise<unknown>) {
  return (topic: string): Promise<void> => {
    const done = queue.then(() => change(topic)).then(() => {});
    queue = done.catch(() => {});
    return done;
  };
}

let queue: Promise<void> = Promise.resolve();
