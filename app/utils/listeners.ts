/** Whoever has to know that something outside of React has changed; `useSyncExternalStore` takes `subscribe`. */
export class Listeners {
  private all = new Set<() => void>();

  subscribe = (listener: () => void) => {
    this.all.add(listener);
    return () => void this.all.delete(listener);
  };

  tell() {
    this.all.forEach(listener => listener());
  }
}
