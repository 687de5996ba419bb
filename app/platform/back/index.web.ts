const handlers: (() => void)[] = [];

if (typeof document !== 'undefined') {
  document.addEventListener('keydown', event => {
    if (event.key !== 'Escape' || !handlers.length) return;
    event.preventDefault();
    handlers[handlers.length - 1]();
  });
}

/** In the browser Escape is the back key. */
export function onBackPress(handler: () => void): () => void {
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
  };
}
