const MARK = 'code=';

/** The code on a label: the end of its link, or the whole text. A link without a code has none. */
export function codeOn(label: string): string | undefined {
  if (!label.includes('http')) return label;
  const place = label.indexOf(MARK);
  return (place >= 0 && label.slice(place + MARK.length)) || undefined;
}
