/** A record whose fields are made one by one, each when it is first asked for: the start has no need of most. */
export function madeWhenUsed<S, V, N extends string>(
  sources: Record<N, S>,
  make: (source: S) => V,
): Readonly<Record<N, V>> {
  const made = {} as Record<N, V>;
  for (const name in sources)
    Object.defineProperty(made, name, {
      configurable: true,
      enumerable: true,
      get() {
        const value = make(sources[name]);
        Object.defineProperty(made, name, { value, enumerable: true });
        return value;
      },
    });
  return made;
}
