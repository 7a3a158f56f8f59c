/**
 * Whether the server has decided against a request. After anything else (no answer, an error of its own, somebody
 * else's page) the request may have done its work all the same.
 */
export function isRefusal(error: unknown): boolean {
  const status = (error as { response?: { status?: number } } | undefined)?.response?.status ?? 0;
  return status >= 400 && status < 500 && status !== 408;
}
