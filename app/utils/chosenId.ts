declare const chosen: unique symbol;

/** ID that somebody has chosen. Requests that need a choice take only this type, and `isChosen` makes it. */
export type ChosenId<Id extends string | number> = Id & { readonly [chosen]: true };

/** Whether the ID stands for a record, not for "none" or "all": for those, back ends use 0, "0", "00" or "". */
export const isChosen = <Id extends string | number>(id: Id): id is ChosenId<Id> => !/^0*$/.test(String(id));
