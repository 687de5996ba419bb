/** Requests without a response yet, other than reads. */
const inFlight = new Set<Promise<unknown>>();
export const isSending = () => inFlight.size > 0;

export function noteSending<T>(response: Promise<T>): Promise<T> {
  inFlight.add(response);
  const end = () => inFlight.delete(response);
  response.then(end, end);
  return response;
}
