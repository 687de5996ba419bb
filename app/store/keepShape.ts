/** Back ends often send null for an empty list, and numbers for texts. */
function shaped(model: unknown, value: unknown): unknown {
  if (Array.isArray(model)) return Array.isArray(value) ? value : [];
  if (typeof model === 'string')
    return value == null ? '' : typeof value === 'object' ? value : String(value);
  if (model === null || typeof model !== 'object') return value;
  if (value === null || typeof value !== 'object') return model;
  return Object.getPrototypeOf(value) === Object.prototype ? keepShape(model, value) : value;
}

/**
 * Fields arriving for a record that started as `model`: what started as a list, a text or a record stays one,
 * so that no screen has to look. Gives the very same fields where nothing is amiss.
 */
export function keepShape<T extends object>(model: object, fields: T): T {
  let kept: Record<string, unknown> | undefined;
  for (const [name, value] of Object.entries(fields)) {
    const sound = name in model ? shaped((model as Record<string, unknown>)[name], value) : value;
    if (sound !== value) kept = { ...(kept ?? fields), [name]: sound };
  }
  return (kept as T | undefined) ?? fields;
}
