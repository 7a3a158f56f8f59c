/** Whether the server refused because it doesn't know the customer, or has forgotten them. */
export const asksToSignIn = (failure: unknown): boolean =>
  (failure as { response?: { status?: number } } | undefined)?.response?.status === 401;
