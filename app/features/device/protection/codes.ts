const MARK = 'code=';

/** Returns the code on a label: the end of its link, or the whole text; undefined for a link without a code. */
export function codeOn(label: string): string | undefined {
  if (!label.includes('http')) return label;
  const index = label.indexOf(MARK);
  return (index >= 0 && label.slice(index + MARK.length)) || undefined;
}
