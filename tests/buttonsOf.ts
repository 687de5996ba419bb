import type { Decision, Opening } from '@/components/documents/DecisionBar';

/** The buttons a document offers, as a text; those that can't be pressed stand in brackets. */
export const buttonsOf = <T>(decisions: (Decision<T> | Opening<T>)[], record: T) =>
  decisions
    .filter(({ visible }) => visible?.(record) ?? true)
    .map(({ label, disabled }) => (disabled?.(record) ? `(${label})` : label))
    .join(', ');

/** What each decision sends about the record; nothing where that has no such step. */
export const sentBy = <T>(decisions: Decision<T>[], record: T) =>
  decisions.map(({ send }) => send(record, { tell: () => {}, done: () => {} })?.payload.args);
