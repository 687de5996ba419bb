/** What most actions of the staff network carry: a question, who hears the reply, and who hears that it is over. */
export const withData = <D, R>(data: D, onSuccess?: (reply: R) => void, onEndLoading?: () => void) => ({
  data,
  onSuccess,
  onEndLoading,
});

export type WithData<D, R> = ReturnType<typeof withData<D, R>>;
