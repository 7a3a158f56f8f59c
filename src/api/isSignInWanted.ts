/** The server doesn't know who is asking. Where the screen offers the sign-in, that says it all. */
export const isSignInWanted = (failure: unknown): boolean =>
  (failure as { response?: { status?: number } } | undefined)?.response?.status === 401;
