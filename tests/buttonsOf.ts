import type { Decision, Opening } from '@/components/documents/DecisionBar';

/** Returns the labels of a document's buttons as one text; disabled ones are in brackets. */
export const buttonsOf = <T>(decisions: (Decision<T> | Opening<T>)[], record: T) =>
  decisions
    .filter(({ visible }) => visible?.(record) ?? true)
    .map(({ label, disabled }) => (disabled?.(record) ? `(${label})` : label))
    .join(', ');

/** Returns what each decision sends about the record; `undefined` for a decision that sends nothing. */
export const sentBy = <T>(decisions: Decision<T>[], record: T) =>
  decisions.map(({ send }) => send(record, { tell: () => {}, done: () => {} })?.payload.args);
