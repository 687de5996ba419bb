/** Not every back end calls the number of a PO `po_No`. Without any its id tells it from the others. */
export const nameOfPO = (order: { id: number }) =>
  Object.entries<unknown>(order)
    .flatMap(([field, text]) => (/po/i.test(field) && typeof text === 'string' ? text.trim() || [] : []))
    .concat(String(order.id))[0];
