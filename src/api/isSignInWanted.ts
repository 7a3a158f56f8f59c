/** The server doesn't know who is asking, or has forgotten them. */
export const isSignInWanted = (failure: unknown): boolean =>
  (failure as { response?: { status?: number } } | undefined)?.response?.status === 401;
