/**
 * Number of a PO. The name of its field can differ from `po_No`, so any text field with "po" in its name will
 * do. Without one, the ID is returned.
 */
export const nameOfPO = (order: { id: number }) =>
  Object.entries<unknown>(order)
    .flatMap(([field, text]) => (/po/i.test(field) && typeof text === 'string' ? text.trim() || [] : []))
    .concat(String(order.id))[0];
